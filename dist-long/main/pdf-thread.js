import { t as __commonJSMin } from "./rolldown-runtime-DYOUWt7G.js";
import { readFile } from "node:fs/promises";
import { createRequire, createRequire as __createRequire } from "node:module";
import { fileURLToPath } from "node:url";
import { crc32, deflateSync } from "node:zlib";
import { t as answerTasks } from "./answer-tasks-DA1EYY51.js";
function __require() {
	const require = __createRequire(import.meta.url);
	__require = () => require;
	return require;
}
// main/intake/pdf/page-text.ts
/** Far more than people print on a page. A record takes a megabyte, in which a character may need six bytes. */
var maxCharacters = 12e4;
/** What a page says, as words. */
function readPageText(engine, page) {
	const textPage = engine.FPDFText_LoadPage(page);
	try {
		const count = Math.min(engine.FPDFText_CountChars(textPage), maxCharacters);
		if (count <= 0) return "";
		return readCharacters(engine, textPage, count).replaceAll(/[^\r\n]+/g, (line, start) => loneLetters.test(line) ? joinLetters(engine, textPage, {
			line,
			start
		}) : line).trim();
	} finally {
		engine.FPDFText_ClosePage(textPage);
	}
}
function readCharacters({ memory, FPDFText_GetText: getText }, textPage, count) {
	const address = memory.allocate((count + 1) * 2);
	try {
		getText(textPage, 0, count, address);
		return new TextDecoder("utf-16le").decode(memory.read(address, count * 2));
	} finally {
		memory.free(address);
	}
}
var loneLetters = /(?<!\S)\S \S(?!\S)/;
/** Takes the spaces for words that the engine sees in between the letters of text that is set wide, like "T O T A L". */
function joinLetters(engine, textPage, { line, start }) {
	const indexOf = (at) => engine.FPDFText_GetCharIndexFromTextIndex(textPage, start + at);
	const gaps = [];
	for (let at = 1; at < line.length; at++) {
		const isSpaced = line[at - 1] === " ";
		if (line[at] === " " || isSpaced && engine.FPDFText_IsGenerated(textPage, indexOf(at - 1)) !== 1) continue;
		const [before, after] = [at - (isSpaced ? 2 : 1), at].map((place) => readBox(engine, textPage, indexOf(place)));
		if (before && after) {
			const lineHeight = after.top - after.bottom;
			gaps.push({
				width: after.left - before.right,
				lineHeight,
				space: isSpaced ? at - 1 : void 0
			});
		}
	}
	const letterGap = gaps.map(({ width }) => width).toSorted((a, b) => a - b)[gaps.length >> 1] ?? 0;
	const isOfWord = ({ width, lineHeight }) => letterGap > lineHeight * .03 && letterGap < lineHeight * .8 && width < letterGap + lineHeight * .12;
	const needless = new Set(gaps.filter(isOfWord).map(({ space }) => space));
	return Array.from({ length: line.length }, (_, at) => needless.has(at) ? "" : line[at]).join("");
}
function readBox({ memory, FPDFText_GetLooseCharBox: getBox }, textPage, index) {
	const address = memory.allocate(16);
	try {
		if (!getBox(textPage, index, address)) return void 0;
		const [left = 0, top = 0, right = 0, bottom = 0] = new Float32Array(memory.read(address, 16).buffer);
		return {
			left,
			top,
			right,
			bottom
		};
	} finally {
		memory.free(address);
	}
}
// node_modules/@embedpdf/pdfium/dist/index.js
var createPdfium = (() => {
	var _scriptName = import.meta.url;
	return (async function(moduleArg = {}) {
		var moduleRtn;
		var Module = moduleArg;
		var readyPromiseResolve, readyPromiseReject;
		var readyPromise = new Promise((resolve, reject) => {
			readyPromiseResolve = resolve;
			readyPromiseReject = reject;
		});
		[
			"_EPDF_GetMetaKeyCount",
			"_EPDF_GetMetaKeyName",
			"_EPDF_GetMetaTrapped",
			"_EPDF_GetPageBoxByIndex",
			"_EPDF_GetPageRotationByIndex",
			"_EPDF_GetPageSizeByIndexNormalized",
			"_EPDF_HasMetaText",
			"_EPDF_IsEncrypted",
			"_EPDF_IsOwnerUnlocked",
			"_EPDF_LoadPageNormalized",
			"_EPDF_PNG_EncodeRGBA",
			"_EPDF_RemoveEncryption",
			"_EPDF_RenderAnnotBitmap",
			"_EPDF_RenderAnnotBitmapUnrotated",
			"_EPDF_SetEncryption",
			"_EPDF_SetMetaText",
			"_EPDF_SetMetaTrapped",
			"_EPDF_UnlockOwnerPermissions",
			"_EPDFAction_CreateGoTo",
			"_EPDFAction_CreateGoToNamed",
			"_EPDFAction_CreateLaunch",
			"_EPDFAction_CreateRemoteGoToByName",
			"_EPDFAction_CreateRemoteGoToDest",
			"_EPDFAction_CreateURI",
			"_EPDFAnnot_ApplyRedaction",
			"_EPDFAnnot_ClearBorderEffect",
			"_EPDFAnnot_ClearColor",
			"_EPDFAnnot_ClearMKColor",
			"_EPDFAnnot_ClearRectangleDifferences",
			"_EPDFAnnot_ExportAppearanceAsDocument",
			"_EPDFAnnot_ExportMultipleAppearancesAsDocument",
			"_EPDFAnnot_Flatten",
			"_EPDFAnnot_GenerateAppearance",
			"_EPDFAnnot_GenerateAppearanceWithBlend",
			"_EPDFAnnot_GenerateFormFieldAP",
			"_EPDFAnnot_GetAPMatrix",
			"_EPDFAnnot_GetAvailableAppearanceModes",
			"_EPDFAnnot_GetBlendMode",
			"_EPDFAnnot_GetBorderDashPattern",
			"_EPDFAnnot_GetBorderDashPatternCount",
			"_EPDFAnnot_GetBorderEffect",
			"_EPDFAnnot_GetBorderStyle",
			"_EPDFAnnot_GetButtonExportValue",
			"_EPDFAnnot_GetCalloutLine",
			"_EPDFAnnot_GetCalloutLineCount",
			"_EPDFAnnot_GetColor",
			"_EPDFAnnot_GetDefaultAppearance",
			"_EPDFAnnot_GetExtendedRotation",
			"_EPDFAnnot_GetFormFieldObjectNumber",
			"_EPDFAnnot_GetFormFieldRawValue",
			"_EPDFAnnot_GetIntent",
			"_EPDFAnnot_GetLineEndings",
			"_EPDFAnnot_GetMKColor",
			"_EPDFAnnot_GetName",
			"_EPDFAnnot_GetObjectNumber",
			"_EPDFAnnot_GetOpacity",
			"_EPDFAnnot_GetOverlayText",
			"_EPDFAnnot_GetOverlayTextRepeat",
			"_EPDFAnnot_GetRect",
			"_EPDFAnnot_GetRectangleDifferences",
			"_EPDFAnnot_GetReplyType",
			"_EPDFAnnot_GetRichContent",
			"_EPDFAnnot_GetRotate",
			"_EPDFAnnot_GetTextAlignment",
			"_EPDFAnnot_GetUnrotatedRect",
			"_EPDFAnnot_GetVerticalAlignment",
			"_EPDFAnnot_HasAppearanceStream",
			"_EPDFAnnot_SetAction",
			"_EPDFAnnot_SetAPMatrix",
			"_EPDFAnnot_SetAppearanceFromPage",
			"_EPDFAnnot_SetBorderDashPattern",
			"_EPDFAnnot_SetBorderEffect",
			"_EPDFAnnot_SetBorderStyle",
			"_EPDFAnnot_SetCalloutLine",
			"_EPDFAnnot_SetColor",
			"_EPDFAnnot_SetDefaultAppearance",
			"_EPDFAnnot_SetExtendedRotation",
			"_EPDFAnnot_SetFormFieldName",
			"_EPDFAnnot_SetFormFieldOptions",
			"_EPDFAnnot_SetFormFieldValue",
			"_EPDFAnnot_SetIntent",
			"_EPDFAnnot_SetLine",
			"_EPDFAnnot_SetLineEndings",
			"_EPDFAnnot_SetLinkedAnnot",
			"_EPDFAnnot_SetMKColor",
			"_EPDFAnnot_SetName",
			"_EPDFAnnot_SetNumberValue",
			"_EPDFAnnot_SetOpacity",
			"_EPDFAnnot_SetOverlayText",
			"_EPDFAnnot_SetOverlayTextRepeat",
			"_EPDFAnnot_SetRectangleDifferences",
			"_EPDFAnnot_SetReplyType",
			"_EPDFAnnot_SetRotate",
			"_EPDFAnnot_SetTextAlignment",
			"_EPDFAnnot_SetUnrotatedRect",
			"_EPDFAnnot_SetVerticalAlignment",
			"_EPDFAnnot_SetVertices",
			"_EPDFAnnot_ShareFormField",
			"_EPDFAnnot_UpdateAppearanceToRect",
			"_EPDFAttachment_GetDescription",
			"_EPDFAttachment_GetIntegerValue",
			"_EPDFAttachment_SetDescription",
			"_EPDFAttachment_SetSubtype",
			"_EPDFBookmark_AppendChild",
			"_EPDFBookmark_Clear",
			"_EPDFBookmark_ClearTarget",
			"_EPDFBookmark_Create",
			"_EPDFBookmark_Delete",
			"_EPDFBookmark_InsertAfter",
			"_EPDFBookmark_SetAction",
			"_EPDFBookmark_SetDest",
			"_EPDFBookmark_SetTitle",
			"_EPDFCatalog_GetLanguage",
			"_EPDFDest_CreateRemoteView",
			"_EPDFDest_CreateRemoteXYZ",
			"_EPDFDest_CreateView",
			"_EPDFDest_CreateXYZ",
			"_EPDFDoc_GetPageObjectNumberByIndex",
			"_EPDFDoc_LoadPageByObjectNumber",
			"_EPDFImageObj_SetJpeg",
			"_EPDFImageObj_SetPng",
			"_EPDFNamedDest_Remove",
			"_EPDFNamedDest_SetDest",
			"_EPDFPage_ApplyRedactions",
			"_EPDFPage_CreateAnnot",
			"_EPDFPage_CreateFormField",
			"_EPDFPage_GetAnnotByName",
			"_EPDFPage_GetAnnotByObjectNumber",
			"_EPDFPage_GetAnnotCountRaw",
			"_EPDFPage_GetAnnotRaw",
			"_EPDFPage_GetObjectNumber",
			"_EPDFPage_MoveAnnots",
			"_EPDFPage_RemoveAnnot",
			"_EPDFPage_RemoveAnnotByName",
			"_EPDFPage_RemoveAnnotByObjectNumber",
			"_EPDFPage_RemoveAnnotRaw",
			"_EPDFText_RedactInQuads",
			"_EPDFText_RedactInRect",
			"_FORM_CanRedo",
			"_FORM_CanUndo",
			"_FORM_DoDocumentAAction",
			"_FORM_DoDocumentJSAction",
			"_FORM_DoDocumentOpenAction",
			"_FORM_DoPageAAction",
			"_FORM_ForceToKillFocus",
			"_FORM_GetFocusedAnnot",
			"_FORM_GetFocusedText",
			"_FORM_GetSelectedText",
			"_FORM_IsIndexSelected",
			"_FORM_OnAfterLoadPage",
			"_FORM_OnBeforeClosePage",
			"_FORM_OnChar",
			"_FORM_OnFocus",
			"_FORM_OnKeyDown",
			"_FORM_OnKeyUp",
			"_FORM_OnLButtonDoubleClick",
			"_FORM_OnLButtonDown",
			"_FORM_OnLButtonUp",
			"_FORM_OnMouseMove",
			"_FORM_OnMouseWheel",
			"_FORM_OnRButtonDown",
			"_FORM_OnRButtonUp",
			"_FORM_Redo",
			"_FORM_ReplaceAndKeepSelection",
			"_FORM_ReplaceSelection",
			"_FORM_SelectAllText",
			"_FORM_SetFocusedAnnot",
			"_FORM_SetIndexSelected",
			"_FORM_Undo",
			"_FPDF_AddInstalledFont",
			"_FPDF_CloseDocument",
			"_FPDF_ClosePage",
			"_FPDF_CloseXObject",
			"_FPDF_CopyViewerPreferences",
			"_FPDF_CountNamedDests",
			"_FPDF_CreateClipPath",
			"_FPDF_CreateNewDocument",
			"_FPDF_DestroyClipPath",
			"_FPDF_DestroyLibrary",
			"_FPDF_DeviceToPage",
			"_FPDF_DocumentHasValidCrossReferenceTable",
			"_FPDF_FFLDraw",
			"_FPDF_FreeDefaultSystemFontInfo",
			"_FPDF_GetDefaultSystemFontInfo",
			"_FPDF_GetDefaultTTFMap",
			"_FPDF_GetDefaultTTFMapCount",
			"_FPDF_GetDefaultTTFMapEntry",
			"_FPDF_GetDocPermissions",
			"_FPDF_GetDocUserPermissions",
			"_FPDF_GetFileIdentifier",
			"_FPDF_GetFileVersion",
			"_FPDF_GetFormType",
			"_FPDF_GetLastError",
			"_FPDF_GetMetaText",
			"_FPDF_GetNamedDest",
			"_FPDF_GetNamedDestByName",
			"_FPDF_GetPageAAction",
			"_FPDF_GetPageBoundingBox",
			"_FPDF_GetPageCount",
			"_FPDF_GetPageHeight",
			"_FPDF_GetPageHeightF",
			"_FPDF_GetPageLabel",
			"_FPDF_GetPageSizeByIndex",
			"_FPDF_GetPageSizeByIndexF",
			"_FPDF_GetPageWidth",
			"_FPDF_GetPageWidthF",
			"_FPDF_GetSecurityHandlerRevision",
			"_FPDF_GetSignatureCount",
			"_FPDF_GetSignatureObject",
			"_FPDF_GetTrailerEnds",
			"_FPDF_GetXFAPacketContent",
			"_FPDF_GetXFAPacketCount",
			"_FPDF_GetXFAPacketName",
			"_FPDF_ImportNPagesToOne",
			"_FPDF_ImportPages",
			"_FPDF_ImportPagesByIndex",
			"_FPDF_InitLibrary",
			"_FPDF_InitLibraryWithConfig",
			"_FPDF_LoadCustomDocument",
			"_FPDF_LoadDocument",
			"_FPDF_LoadMemDocument",
			"_FPDF_LoadMemDocument64",
			"_FPDF_LoadPage",
			"_FPDF_LoadXFA",
			"_FPDF_MovePages",
			"_FPDF_NewFormObjectFromXObject",
			"_FPDF_NewXObjectFromPage",
			"_FPDF_PageToDevice",
			"_FPDF_RemoveFormFieldHighlight",
			"_FPDF_RenderPage_Close",
			"_FPDF_RenderPage_Continue",
			"_FPDF_RenderPageBitmap",
			"_FPDF_RenderPageBitmap_Start",
			"_FPDF_RenderPageBitmapWithColorScheme_Start",
			"_FPDF_RenderPageBitmapWithMatrix",
			"_FPDF_SaveAsCopy",
			"_FPDF_SaveWithVersion",
			"_FPDF_SetFormFieldHighlightAlpha",
			"_FPDF_SetFormFieldHighlightColor",
			"_FPDF_SetSandBoxPolicy",
			"_FPDF_SetSystemFontInfo",
			"_FPDF_StructElement_Attr_CountChildren",
			"_FPDF_StructElement_Attr_GetBlobValue",
			"_FPDF_StructElement_Attr_GetBooleanValue",
			"_FPDF_StructElement_Attr_GetChildAtIndex",
			"_FPDF_StructElement_Attr_GetCount",
			"_FPDF_StructElement_Attr_GetName",
			"_FPDF_StructElement_Attr_GetNumberValue",
			"_FPDF_StructElement_Attr_GetStringValue",
			"_FPDF_StructElement_Attr_GetType",
			"_FPDF_StructElement_Attr_GetValue",
			"_FPDF_StructElement_CountChildren",
			"_FPDF_StructElement_GetActualText",
			"_FPDF_StructElement_GetAltText",
			"_FPDF_StructElement_GetAttributeAtIndex",
			"_FPDF_StructElement_GetAttributeCount",
			"_FPDF_StructElement_GetChildAtIndex",
			"_FPDF_StructElement_GetChildMarkedContentID",
			"_FPDF_StructElement_GetID",
			"_FPDF_StructElement_GetLang",
			"_FPDF_StructElement_GetMarkedContentID",
			"_FPDF_StructElement_GetMarkedContentIdAtIndex",
			"_FPDF_StructElement_GetMarkedContentIdCount",
			"_FPDF_StructElement_GetObjType",
			"_FPDF_StructElement_GetParent",
			"_FPDF_StructElement_GetStringAttribute",
			"_FPDF_StructElement_GetTitle",
			"_FPDF_StructElement_GetType",
			"_FPDF_StructTree_Close",
			"_FPDF_StructTree_CountChildren",
			"_FPDF_StructTree_GetChildAtIndex",
			"_FPDF_StructTree_GetForPage",
			"_FPDF_VIEWERREF_GetDuplex",
			"_FPDF_VIEWERREF_GetName",
			"_FPDF_VIEWERREF_GetNumCopies",
			"_FPDF_VIEWERREF_GetPrintPageRange",
			"_FPDF_VIEWERREF_GetPrintPageRangeCount",
			"_FPDF_VIEWERREF_GetPrintPageRangeElement",
			"_FPDF_VIEWERREF_GetPrintScaling",
			"_FPDFAction_GetDest",
			"_FPDFAction_GetFilePath",
			"_FPDFAction_GetType",
			"_FPDFAction_GetURIPath",
			"_FPDFAnnot_AddFileAttachment",
			"_FPDFAnnot_AddInkStroke",
			"_FPDFAnnot_AppendAttachmentPoints",
			"_FPDFAnnot_AppendObject",
			"_FPDFAnnot_CountAttachmentPoints",
			"_FPDFAnnot_GetAP",
			"_FPDFAnnot_GetAttachmentPoints",
			"_FPDFAnnot_GetBorder",
			"_FPDFAnnot_GetColor",
			"_FPDFAnnot_GetFileAttachment",
			"_FPDFAnnot_GetFlags",
			"_FPDFAnnot_GetFocusableSubtypes",
			"_FPDFAnnot_GetFocusableSubtypesCount",
			"_FPDFAnnot_GetFontColor",
			"_FPDFAnnot_GetFontSize",
			"_FPDFAnnot_GetFormAdditionalActionJavaScript",
			"_FPDFAnnot_GetFormControlCount",
			"_FPDFAnnot_GetFormControlIndex",
			"_FPDFAnnot_GetFormFieldAlternateName",
			"_FPDFAnnot_GetFormFieldAtPoint",
			"_FPDFAnnot_GetFormFieldExportValue",
			"_FPDFAnnot_GetFormFieldFlags",
			"_FPDFAnnot_GetFormFieldName",
			"_FPDFAnnot_GetFormFieldType",
			"_FPDFAnnot_GetFormFieldValue",
			"_FPDFAnnot_GetInkListCount",
			"_FPDFAnnot_GetInkListPath",
			"_FPDFAnnot_GetLine",
			"_FPDFAnnot_GetLink",
			"_FPDFAnnot_GetLinkedAnnot",
			"_FPDFAnnot_GetNumberValue",
			"_FPDFAnnot_GetObject",
			"_FPDFAnnot_GetObjectCount",
			"_FPDFAnnot_GetOptionCount",
			"_FPDFAnnot_GetOptionLabel",
			"_FPDFAnnot_GetRect",
			"_FPDFAnnot_GetStringValue",
			"_FPDFAnnot_GetSubtype",
			"_FPDFAnnot_GetValueType",
			"_FPDFAnnot_GetVertices",
			"_FPDFAnnot_HasAttachmentPoints",
			"_FPDFAnnot_HasKey",
			"_FPDFAnnot_IsChecked",
			"_FPDFAnnot_IsObjectSupportedSubtype",
			"_FPDFAnnot_IsOptionSelected",
			"_FPDFAnnot_IsSupportedSubtype",
			"_FPDFAnnot_RemoveInkList",
			"_FPDFAnnot_RemoveObject",
			"_FPDFAnnot_SetAP",
			"_FPDFAnnot_SetAttachmentPoints",
			"_FPDFAnnot_SetBorder",
			"_FPDFAnnot_SetColor",
			"_FPDFAnnot_SetFlags",
			"_FPDFAnnot_SetFocusableSubtypes",
			"_FPDFAnnot_SetFontColor",
			"_FPDFAnnot_SetFormFieldFlags",
			"_FPDFAnnot_SetRect",
			"_FPDFAnnot_SetStringValue",
			"_FPDFAnnot_SetURI",
			"_FPDFAnnot_UpdateObject",
			"_FPDFAttachment_GetFile",
			"_FPDFAttachment_GetName",
			"_FPDFAttachment_GetStringValue",
			"_FPDFAttachment_GetSubtype",
			"_FPDFAttachment_GetValueType",
			"_FPDFAttachment_HasKey",
			"_FPDFAttachment_SetFile",
			"_FPDFAttachment_SetStringValue",
			"_FPDFAvail_Create",
			"_FPDFAvail_Destroy",
			"_FPDFAvail_GetDocument",
			"_FPDFAvail_GetFirstPageNum",
			"_FPDFAvail_IsDocAvail",
			"_FPDFAvail_IsFormAvail",
			"_FPDFAvail_IsLinearized",
			"_FPDFAvail_IsPageAvail",
			"_FPDFBitmap_Create",
			"_FPDFBitmap_CreateEx",
			"_FPDFBitmap_Destroy",
			"_FPDFBitmap_FillRect",
			"_FPDFBitmap_GetBuffer",
			"_FPDFBitmap_GetFormat",
			"_FPDFBitmap_GetHeight",
			"_FPDFBitmap_GetStride",
			"_FPDFBitmap_GetWidth",
			"_FPDFBookmark_Find",
			"_FPDFBookmark_GetAction",
			"_FPDFBookmark_GetCount",
			"_FPDFBookmark_GetDest",
			"_FPDFBookmark_GetFirstChild",
			"_FPDFBookmark_GetNextSibling",
			"_FPDFBookmark_GetTitle",
			"_FPDFCatalog_GetLanguage",
			"_FPDFCatalog_IsTagged",
			"_FPDFCatalog_SetLanguage",
			"_FPDFClipPath_CountPaths",
			"_FPDFClipPath_CountPathSegments",
			"_FPDFClipPath_GetPathSegment",
			"_FPDFDest_GetDestPageIndex",
			"_FPDFDest_GetLocationInPage",
			"_FPDFDest_GetView",
			"_FPDFDoc_AddAttachment",
			"_FPDFDoc_CloseJavaScriptAction",
			"_FPDFDoc_DeleteAttachment",
			"_FPDFDOC_ExitFormFillEnvironment",
			"_FPDFDoc_GetAttachment",
			"_FPDFDoc_GetAttachmentCount",
			"_FPDFDoc_GetJavaScriptAction",
			"_FPDFDoc_GetJavaScriptActionCount",
			"_FPDFDoc_GetPageMode",
			"_FPDFDOC_InitFormFillEnvironment",
			"_FPDFFont_Close",
			"_FPDFFont_GetAscent",
			"_FPDFFont_GetBaseFontName",
			"_FPDFFont_GetDescent",
			"_FPDFFont_GetFamilyName",
			"_FPDFFont_GetFlags",
			"_FPDFFont_GetFontData",
			"_FPDFFont_GetGlyphPath",
			"_FPDFFont_GetGlyphWidth",
			"_FPDFFont_GetIsEmbedded",
			"_FPDFFont_GetItalicAngle",
			"_FPDFFont_GetWeight",
			"_FPDFFormObj_CountObjects",
			"_FPDFFormObj_GetObject",
			"_FPDFFormObj_RemoveObject",
			"_FPDFGlyphPath_CountGlyphSegments",
			"_FPDFGlyphPath_GetGlyphPathSegment",
			"_FPDFImageObj_GetBitmap",
			"_FPDFImageObj_GetIccProfileDataDecoded",
			"_FPDFImageObj_GetImageDataDecoded",
			"_FPDFImageObj_GetImageDataRaw",
			"_FPDFImageObj_GetImageFilter",
			"_FPDFImageObj_GetImageFilterCount",
			"_FPDFImageObj_GetImageMetadata",
			"_FPDFImageObj_GetImagePixelSize",
			"_FPDFImageObj_GetRenderedBitmap",
			"_FPDFImageObj_LoadJpegFile",
			"_FPDFImageObj_LoadJpegFileInline",
			"_FPDFImageObj_SetBitmap",
			"_FPDFImageObj_SetMatrix",
			"_FPDFJavaScriptAction_GetName",
			"_FPDFJavaScriptAction_GetScript",
			"_FPDFLink_CloseWebLinks",
			"_FPDFLink_CountQuadPoints",
			"_FPDFLink_CountRects",
			"_FPDFLink_CountWebLinks",
			"_FPDFLink_Enumerate",
			"_FPDFLink_GetAction",
			"_FPDFLink_GetAnnot",
			"_FPDFLink_GetAnnotRect",
			"_FPDFLink_GetDest",
			"_FPDFLink_GetLinkAtPoint",
			"_FPDFLink_GetLinkZOrderAtPoint",
			"_FPDFLink_GetQuadPoints",
			"_FPDFLink_GetRect",
			"_FPDFLink_GetTextRange",
			"_FPDFLink_GetURL",
			"_FPDFLink_LoadWebLinks",
			"_FPDFPage_CloseAnnot",
			"_FPDFPage_CountObjects",
			"_FPDFPage_CreateAnnot",
			"_FPDFPage_Delete",
			"_FPDFPage_Flatten",
			"_FPDFPage_FormFieldZOrderAtPoint",
			"_FPDFPage_GenerateContent",
			"_FPDFPage_GetAnnot",
			"_FPDFPage_GetAnnotCount",
			"_FPDFPage_GetAnnotIndex",
			"_FPDFPage_GetArtBox",
			"_FPDFPage_GetBleedBox",
			"_FPDFPage_GetCropBox",
			"_FPDFPage_GetDecodedThumbnailData",
			"_FPDFPage_GetMediaBox",
			"_FPDFPage_GetObject",
			"_FPDFPage_GetRawThumbnailData",
			"_FPDFPage_GetRotation",
			"_FPDFPage_GetThumbnailAsBitmap",
			"_FPDFPage_GetTrimBox",
			"_FPDFPage_HasFormFieldAtPoint",
			"_FPDFPage_HasTransparency",
			"_FPDFPage_InsertClipPath",
			"_FPDFPage_InsertObject",
			"_FPDFPage_InsertObjectAtIndex",
			"_FPDFPage_New",
			"_FPDFPage_RemoveAnnot",
			"_FPDFPage_RemoveObject",
			"_FPDFPage_SetArtBox",
			"_FPDFPage_SetBleedBox",
			"_FPDFPage_SetCropBox",
			"_FPDFPage_SetMediaBox",
			"_FPDFPage_SetRotation",
			"_FPDFPage_SetTrimBox",
			"_FPDFPage_TransformAnnots",
			"_FPDFPage_TransFormWithClip",
			"_FPDFPageObj_AddMark",
			"_FPDFPageObj_CountMarks",
			"_FPDFPageObj_CreateNewPath",
			"_FPDFPageObj_CreateNewRect",
			"_FPDFPageObj_CreateTextObj",
			"_FPDFPageObj_Destroy",
			"_FPDFPageObj_GetBounds",
			"_FPDFPageObj_GetClipPath",
			"_FPDFPageObj_GetDashArray",
			"_FPDFPageObj_GetDashCount",
			"_FPDFPageObj_GetDashPhase",
			"_FPDFPageObj_GetFillColor",
			"_FPDFPageObj_GetIsActive",
			"_FPDFPageObj_GetLineCap",
			"_FPDFPageObj_GetLineJoin",
			"_FPDFPageObj_GetMark",
			"_FPDFPageObj_GetMarkedContentID",
			"_FPDFPageObj_GetMatrix",
			"_FPDFPageObj_GetRotatedBounds",
			"_FPDFPageObj_GetStrokeColor",
			"_FPDFPageObj_GetStrokeWidth",
			"_FPDFPageObj_GetType",
			"_FPDFPageObj_HasTransparency",
			"_FPDFPageObj_NewImageObj",
			"_FPDFPageObj_NewTextObj",
			"_FPDFPageObj_RemoveMark",
			"_FPDFPageObj_SetBlendMode",
			"_FPDFPageObj_SetDashArray",
			"_FPDFPageObj_SetDashPhase",
			"_FPDFPageObj_SetFillColor",
			"_FPDFPageObj_SetIsActive",
			"_FPDFPageObj_SetLineCap",
			"_FPDFPageObj_SetLineJoin",
			"_FPDFPageObj_SetMatrix",
			"_FPDFPageObj_SetStrokeColor",
			"_FPDFPageObj_SetStrokeWidth",
			"_FPDFPageObj_Transform",
			"_FPDFPageObj_TransformClipPath",
			"_FPDFPageObj_TransformF",
			"_FPDFPageObjMark_CountParams",
			"_FPDFPageObjMark_GetName",
			"_FPDFPageObjMark_GetParamBlobValue",
			"_FPDFPageObjMark_GetParamFloatValue",
			"_FPDFPageObjMark_GetParamIntValue",
			"_FPDFPageObjMark_GetParamKey",
			"_FPDFPageObjMark_GetParamStringValue",
			"_FPDFPageObjMark_GetParamValueType",
			"_FPDFPageObjMark_RemoveParam",
			"_FPDFPageObjMark_SetBlobParam",
			"_FPDFPageObjMark_SetFloatParam",
			"_FPDFPageObjMark_SetIntParam",
			"_FPDFPageObjMark_SetStringParam",
			"_FPDFPath_BezierTo",
			"_FPDFPath_Close",
			"_FPDFPath_CountSegments",
			"_FPDFPath_GetDrawMode",
			"_FPDFPath_GetPathSegment",
			"_FPDFPath_LineTo",
			"_FPDFPath_MoveTo",
			"_FPDFPath_SetDrawMode",
			"_FPDFPathSegment_GetClose",
			"_FPDFPathSegment_GetPoint",
			"_FPDFPathSegment_GetType",
			"_FPDFSignatureObj_GetByteRange",
			"_FPDFSignatureObj_GetContents",
			"_FPDFSignatureObj_GetDocMDPPermission",
			"_FPDFSignatureObj_GetReason",
			"_FPDFSignatureObj_GetSubFilter",
			"_FPDFSignatureObj_GetTime",
			"_FPDFText_ClosePage",
			"_FPDFText_CountChars",
			"_FPDFText_CountRects",
			"_FPDFText_FindClose",
			"_FPDFText_FindNext",
			"_FPDFText_FindPrev",
			"_FPDFText_FindStart",
			"_FPDFText_GetBoundedText",
			"_FPDFText_GetCharAngle",
			"_FPDFText_GetCharBox",
			"_FPDFText_GetCharIndexAtPos",
			"_FPDFText_GetCharIndexFromTextIndex",
			"_FPDFText_GetCharOrigin",
			"_FPDFText_GetFillColor",
			"_FPDFText_GetFontInfo",
			"_FPDFText_GetFontSize",
			"_FPDFText_GetFontWeight",
			"_FPDFText_GetLooseCharBox",
			"_FPDFText_GetMatrix",
			"_FPDFText_GetRect",
			"_FPDFText_GetSchCount",
			"_FPDFText_GetSchResultIndex",
			"_FPDFText_GetStrokeColor",
			"_FPDFText_GetText",
			"_FPDFText_GetTextIndexFromCharIndex",
			"_FPDFText_GetTextObject",
			"_FPDFText_GetUnicode",
			"_FPDFText_HasUnicodeMapError",
			"_FPDFText_IsGenerated",
			"_FPDFText_IsHyphen",
			"_FPDFText_LoadCidType2Font",
			"_FPDFText_LoadFont",
			"_FPDFText_LoadPage",
			"_FPDFText_LoadStandardFont",
			"_FPDFText_SetCharcodes",
			"_FPDFText_SetText",
			"_FPDFTextObj_GetFont",
			"_FPDFTextObj_GetFontSize",
			"_FPDFTextObj_GetRenderedBitmap",
			"_FPDFTextObj_GetText",
			"_FPDFTextObj_GetTextRenderMode",
			"_FPDFTextObj_SetTextRenderMode",
			"_PDFiumExt_CloseFileWriter",
			"_PDFiumExt_CloseFormFillInfo",
			"_PDFiumExt_ExitFormFillEnvironment",
			"_PDFiumExt_GetFileWriterData",
			"_PDFiumExt_GetFileWriterSize",
			"_PDFiumExt_Init",
			"_PDFiumExt_InitFormFillEnvironment",
			"_PDFiumExt_OpenFileWriter",
			"_PDFiumExt_OpenFormFillInfo",
			"_PDFiumExt_SaveAsCopy",
			"_malloc",
			"_free",
			"_memory",
			"___indirect_function_table",
			"onRuntimeInitialized"
		].forEach((prop) => {
			if (!Object.getOwnPropertyDescriptor(readyPromise, prop)) Object.defineProperty(readyPromise, prop, {
				get: () => abort("You are getting " + prop + " on the Promise object, instead of the instance. Use .then() to get called back with the instance, see the MODULARIZE docs in src/settings.js"),
				set: () => abort("You are setting " + prop + " on the Promise object, instead of the instance. Use .then() to get called back with the instance, see the MODULARIZE docs in src/settings.js")
			});
		});
		var ENVIRONMENT_IS_WEB = typeof window == "object";
		var ENVIRONMENT_IS_WORKER = typeof importScripts == "function";
		var ENVIRONMENT_IS_NODE = typeof process == "object" && typeof process.versions == "object" && typeof process.versions.node == "string" && process.type != "renderer";
		var ENVIRONMENT_IS_SHELL = !ENVIRONMENT_IS_WEB && !ENVIRONMENT_IS_NODE && !ENVIRONMENT_IS_WORKER;
		if (ENVIRONMENT_IS_NODE) {
			const { createRequire } = await import("module");
			let dirname = import.meta.url;
			if (dirname.startsWith("data:")) dirname = "/";
			/** @suppress{duplicate} */
			var require = createRequire(dirname);
		}
		var moduleOverrides = Object.assign({}, Module);
		var thisProgram = "./this.program";
		var scriptDirectory = "";
		function locateFile(path) {
			if (Module["locateFile"]) return Module["locateFile"](path, scriptDirectory);
			return scriptDirectory + path;
		}
		var readAsync, readBinary;
		if (ENVIRONMENT_IS_NODE) {
			if (typeof process == "undefined" || !process.release || process.release.name !== "node") throw new Error("not compiled for this environment (did you build to HTML and try to run it not on the web, or set ENVIRONMENT to something - like node - and run it someplace else - like on the web?)");
			var nodeVersion = process.versions.node;
			var numericVersion = nodeVersion.split(".").slice(0, 3);
			numericVersion = numericVersion[0] * 1e4 + numericVersion[1] * 100 + numericVersion[2].split("-")[0] * 1;
			if (numericVersion < 16e4) throw new Error("This emscripten-generated code requires node v16.0.0 (detected v" + nodeVersion + ")");
			var fs = require("fs");
			var nodePath = require("path");
			if (!import.meta.url.startsWith("data:")) scriptDirectory = nodePath.dirname(require("url").fileURLToPath(import.meta.url)) + "/";
			readBinary = (filename) => {
				filename = isFileURI(filename) ? new URL(filename) : nodePath.normalize(filename);
				var ret = fs.readFileSync(filename);
				assert(ret.buffer);
				return ret;
			};
			readAsync = (filename, binary = true) => {
				filename = isFileURI(filename) ? new URL(filename) : nodePath.normalize(filename);
				return new Promise((resolve, reject) => {
					fs.readFile(filename, binary ? void 0 : "utf8", (err, data) => {
						if (err) reject(err);
						else resolve(binary ? data.buffer : data);
					});
				});
			};
			if (!Module["thisProgram"] && process.argv.length > 1) thisProgram = process.argv[1].replace(/\\/g, "/");
			process.argv.slice(2);
		} else if (ENVIRONMENT_IS_SHELL) {
			if (typeof process == "object" && typeof require === "function" || typeof window == "object" || typeof importScripts == "function") throw new Error("not compiled for this environment (did you build to HTML and try to run it not on the web, or set ENVIRONMENT to something - like node - and run it someplace else - like on the web?)");
			readBinary = (f) => {
				if (typeof readbuffer == "function") return new Uint8Array(readbuffer(f));
				let data = read(f, "binary");
				assert(typeof data == "object");
				return data;
			};
			readAsync = (f) => {
				return new Promise((resolve, reject) => {
					setTimeout(() => resolve(readBinary(f)));
				});
			};
			globalThis.clearTimeout ??= (id) => {};
			globalThis.setTimeout ??= (f) => typeof f == "function" ? f() : abort();
			if (typeof print != "undefined") {
				globalThis.console ??= /** @type{!Console} */ ({});
				console.log = /** @type{!function(this:Console, ...*): undefined} */ (print);
				console.warn = console.error = /** @type{!function(this:Console, ...*): undefined} */ (globalThis.printErr ?? print);
			}
		} else if (ENVIRONMENT_IS_WEB || ENVIRONMENT_IS_WORKER) {
			if (ENVIRONMENT_IS_WORKER) scriptDirectory = self.location.href;
			else if (typeof document != "undefined" && document.currentScript) scriptDirectory = document.currentScript.src;
			if (_scriptName) scriptDirectory = _scriptName;
			if (scriptDirectory.startsWith("blob:")) scriptDirectory = "";
			else scriptDirectory = scriptDirectory.substr(0, scriptDirectory.replace(/[?#].*/, "").lastIndexOf("/") + 1);
			if (!(typeof window == "object" || typeof importScripts == "function")) throw new Error("not compiled for this environment (did you build to HTML and try to run it not on the web, or set ENVIRONMENT to something - like node - and run it someplace else - like on the web?)");
			if (ENVIRONMENT_IS_WORKER) readBinary = (url) => {
				var xhr = new XMLHttpRequest();
				xhr.open("GET", url, false);
				xhr.responseType = "arraybuffer";
				xhr.send(null);
				return new Uint8Array(
					xhr.response
					/** @type{!ArrayBuffer} */
				);
			};
			readAsync = (url) => {
				assert(!isFileURI(url), "readAsync does not work with file:// URLs");
				return fetch(url, { credentials: "same-origin" }).then((response) => {
					if (response.ok) return response.arrayBuffer();
					return Promise.reject(/* @__PURE__ */ new Error(response.status + " : " + response.url));
				});
			};
		} else throw new Error("environment detection error");
		var out = Module["print"] || console.log.bind(console);
		var err = Module["printErr"] || console.error.bind(console);
		Object.assign(Module, moduleOverrides);
		moduleOverrides = null;
		checkIncomingModuleAPI();
		if (Module["arguments"]) Module["arguments"];
		legacyModuleProp("arguments", "arguments_");
		if (Module["thisProgram"]) thisProgram = Module["thisProgram"];
		legacyModuleProp("thisProgram", "thisProgram");
		assert(typeof Module["memoryInitializerPrefixURL"] == "undefined", "Module.memoryInitializerPrefixURL option was removed, use Module.locateFile instead");
		assert(typeof Module["pthreadMainPrefixURL"] == "undefined", "Module.pthreadMainPrefixURL option was removed, use Module.locateFile instead");
		assert(typeof Module["cdInitializerPrefixURL"] == "undefined", "Module.cdInitializerPrefixURL option was removed, use Module.locateFile instead");
		assert(typeof Module["filePackagePrefixURL"] == "undefined", "Module.filePackagePrefixURL option was removed, use Module.locateFile instead");
		assert(typeof Module["read"] == "undefined", "Module.read option was removed");
		assert(typeof Module["readAsync"] == "undefined", "Module.readAsync option was removed (modify readAsync in JS)");
		assert(typeof Module["readBinary"] == "undefined", "Module.readBinary option was removed (modify readBinary in JS)");
		assert(typeof Module["setWindowTitle"] == "undefined", "Module.setWindowTitle option was removed (modify emscripten_set_window_title in JS)");
		assert(typeof Module["TOTAL_MEMORY"] == "undefined", "Module.TOTAL_MEMORY has been renamed Module.INITIAL_MEMORY");
		legacyModuleProp("asm", "wasmExports");
		legacyModuleProp("readAsync", "readAsync");
		legacyModuleProp("readBinary", "readBinary");
		legacyModuleProp("setWindowTitle", "setWindowTitle");
		var wasmBinary = Module["wasmBinary"];
		legacyModuleProp("wasmBinary", "wasmBinary");
		if (typeof WebAssembly != "object") err("no native wasm support detected");
		var wasmMemory;
		var ABORT = false;
		/** @type {function(*, string=)} */
		function assert(condition, text) {
			if (!condition) abort("Assertion failed" + (text ? ": " + text : ""));
		}
		var HEAP8, 
		/** @type {!Uint8Array} */
		HEAPU8, 
		/** @type {!Int16Array} */
		HEAP16, 
		/** @type {!Uint16Array} */
		HEAPU16, 
		/** @type {!Int32Array} */
		HEAP32, 
		/** @type {!Uint32Array} */
		HEAPU32, 
		/** @type {!Float32Array} */
		HEAPF32, 
		/** @type {!Float64Array} */
		HEAPF64;
		function updateMemoryViews() {
			var b = wasmMemory.buffer;
			Module["HEAP8"] = HEAP8 = new Int8Array(b);
			Module["HEAP16"] = HEAP16 = new Int16Array(b);
			Module["HEAPU8"] = HEAPU8 = new Uint8Array(b);
			Module["HEAPU16"] = HEAPU16 = new Uint16Array(b);
			Module["HEAP32"] = HEAP32 = new Int32Array(b);
			Module["HEAPU32"] = HEAPU32 = new Uint32Array(b);
			Module["HEAPF32"] = HEAPF32 = new Float32Array(b);
			Module["HEAPF64"] = HEAPF64 = new Float64Array(b);
		}
		assert(!Module["STACK_SIZE"], "STACK_SIZE can no longer be set at runtime.  Use -sSTACK_SIZE at link time");
		assert(typeof Int32Array != "undefined" && typeof Float64Array !== "undefined" && Int32Array.prototype.subarray != void 0 && Int32Array.prototype.set != void 0, "JS engine does not provide full typed array support");
		assert(!Module["wasmMemory"], "Use of `wasmMemory` detected.  Use -sIMPORTED_MEMORY to define wasmMemory externally");
		assert(!Module["INITIAL_MEMORY"], "Detected runtime INITIAL_MEMORY setting.  Use -sIMPORTED_MEMORY to define wasmMemory dynamically");
		function writeStackCookie() {
			var max = _emscripten_stack_get_end();
			assert((max & 3) == 0);
			if (max == 0) max += 4;
			HEAPU32[max >> 2] = 34821223;
			HEAPU32[max + 4 >> 2] = 0x89bacdfe;
			HEAPU32[0] = 0x63736d65;
		}
		function checkStackCookie() {
			if (ABORT) return;
			var max = _emscripten_stack_get_end();
			if (max == 0) max += 4;
			var cookie1 = HEAPU32[max >> 2];
			var cookie2 = HEAPU32[max + 4 >> 2];
			if (cookie1 != 34821223 || cookie2 != 0x89bacdfe) abort(`Stack overflow! Stack cookie has been overwritten at ${ptrToString(max)}, expected hex dwords 0x89BACDFE and 0x2135467, but received ${ptrToString(cookie2)} ${ptrToString(cookie1)}`);
			if (HEAPU32[0] != 0x63736d65) abort("Runtime error: The application has corrupted its heap memory area (address zero)!");
		}
		var __ATPRERUN__ = [];
		var __ATINIT__ = [];
		var __ATPOSTRUN__ = [];
		var runtimeInitialized = false;
		function preRun() {
			var preRuns = Module["preRun"];
			if (preRuns) {
				if (typeof preRuns == "function") preRuns = [preRuns];
				preRuns.forEach(addOnPreRun);
			}
			callRuntimeCallbacks(__ATPRERUN__);
		}
		function initRuntime() {
			assert(!runtimeInitialized);
			runtimeInitialized = true;
			checkStackCookie();
			if (!Module["noFSInit"] && !FS.initialized) FS.init();
			FS.ignorePermissions = false;
			callRuntimeCallbacks(__ATINIT__);
		}
		function postRun() {
			checkStackCookie();
			var postRuns = Module["postRun"];
			if (postRuns) {
				if (typeof postRuns == "function") postRuns = [postRuns];
				postRuns.forEach(addOnPostRun);
			}
			callRuntimeCallbacks(__ATPOSTRUN__);
		}
		function addOnPreRun(cb) {
			__ATPRERUN__.unshift(cb);
		}
		function addOnInit(cb) {
			__ATINIT__.unshift(cb);
		}
		function addOnPostRun(cb) {
			__ATPOSTRUN__.unshift(cb);
		}
		assert(Math.imul, "This browser does not support Math.imul(), build with LEGACY_VM_SUPPORT or POLYFILL_OLD_MATH_FUNCTIONS to add in a polyfill");
		assert(Math.fround, "This browser does not support Math.fround(), build with LEGACY_VM_SUPPORT or POLYFILL_OLD_MATH_FUNCTIONS to add in a polyfill");
		assert(Math.clz32, "This browser does not support Math.clz32(), build with LEGACY_VM_SUPPORT or POLYFILL_OLD_MATH_FUNCTIONS to add in a polyfill");
		assert(Math.trunc, "This browser does not support Math.trunc(), build with LEGACY_VM_SUPPORT or POLYFILL_OLD_MATH_FUNCTIONS to add in a polyfill");
		var runDependencies = 0;
		var runDependencyWatcher = null;
		var dependenciesFulfilled = null;
		var runDependencyTracking = {};
		function getUniqueRunDependency(id) {
			var orig = id;
			while (1) {
				if (!runDependencyTracking[id]) return id;
				id = orig + Math.random();
			}
		}
		function addRunDependency(id) {
			runDependencies++;
			Module["monitorRunDependencies"]?.(runDependencies);
			if (id) {
				assert(!runDependencyTracking[id]);
				runDependencyTracking[id] = 1;
				if (runDependencyWatcher === null && typeof setInterval != "undefined") runDependencyWatcher = setInterval(() => {
					if (ABORT) {
						clearInterval(runDependencyWatcher);
						runDependencyWatcher = null;
						return;
					}
					var shown = false;
					for (var dep in runDependencyTracking) {
						if (!shown) {
							shown = true;
							err("still waiting on run dependencies:");
						}
						err(`dependency: ${dep}`);
					}
					if (shown) err("(end of list)");
				}, 1e4);
			} else err("warning: run dependency added without ID");
		}
		function removeRunDependency(id) {
			runDependencies--;
			Module["monitorRunDependencies"]?.(runDependencies);
			if (id) {
				assert(runDependencyTracking[id]);
				delete runDependencyTracking[id];
			} else err("warning: run dependency removed without ID");
			if (runDependencies == 0) {
				if (runDependencyWatcher !== null) {
					clearInterval(runDependencyWatcher);
					runDependencyWatcher = null;
				}
				if (dependenciesFulfilled) {
					var callback = dependenciesFulfilled;
					dependenciesFulfilled = null;
					callback();
				}
			}
		}
		/** @param {string|number=} what */
		function abort(what) {
			Module["onAbort"]?.(what);
			what = "Aborted(" + what + ")";
			err(what);
			ABORT = true;
			/** @suppress {checkTypes} */
			var e = new WebAssembly.RuntimeError(what);
			readyPromiseReject(e);
			throw e;
		}
		var dataURIPrefix = "data:application/octet-stream;base64,";
		/**
		* Indicates whether filename is a base64 data URI.
		* @noinline
		*/
		var isDataURI = (filename) => filename.startsWith(dataURIPrefix);
		/**
		* Indicates whether filename is delivered via file protocol (as opposed to http/https)
		* @noinline
		*/
		var isFileURI = (filename) => filename.startsWith("file://");
		function createExportWrapper(name, nargs) {
			return (...args) => {
				assert(runtimeInitialized, `native function \`${name}\` called before runtime initialization`);
				var f = wasmExports[name];
				assert(f, `exported native function \`${name}\` not found`);
				assert(args.length <= nargs, `native function \`${name}\` called with ${args.length} args but expects ${nargs}`);
				return f(...args);
			};
		}
		function findWasmBinary() {
			if (Module["locateFile"]) {
				var f = "pdfium.wasm";
				if (!isDataURI(f)) return locateFile(f);
				return f;
			}
			if (ENVIRONMENT_IS_SHELL) return "pdfium.wasm";
			return new URL("pdfium.wasm", import.meta.url).href;
		}
		var wasmBinaryFile;
		function getBinarySync(file) {
			if (file == wasmBinaryFile && wasmBinary) return new Uint8Array(wasmBinary);
			if (readBinary) return readBinary(file);
			throw "both async and sync fetching of the wasm failed";
		}
		function getBinaryPromise(binaryFile) {
			if (!wasmBinary) return readAsync(binaryFile).then((response) => new Uint8Array(
				response
				/** @type{!ArrayBuffer} */
			), () => getBinarySync(binaryFile));
			return Promise.resolve().then(() => getBinarySync(binaryFile));
		}
		function instantiateArrayBuffer(binaryFile, imports, receiver) {
			return getBinaryPromise(binaryFile).then((binary) => {
				return WebAssembly.instantiate(binary, imports);
			}).then(receiver, (reason) => {
				err(`failed to asynchronously prepare wasm: ${reason}`);
				if (isFileURI(wasmBinaryFile)) err(`warning: Loading from a file URI (${wasmBinaryFile}) is not supported in most browsers. See https://emscripten.org/docs/getting_started/FAQ.html#how-do-i-run-a-local-webserver-for-testing-why-does-my-program-stall-in-downloading-or-preparing`);
				abort(reason);
			});
		}
		function instantiateAsync(binary, binaryFile, imports, callback) {
			if (!binary && typeof WebAssembly.instantiateStreaming == "function" && !isDataURI(binaryFile) && !ENVIRONMENT_IS_NODE && typeof fetch == "function") return fetch(binaryFile, { credentials: "same-origin" }).then((response) => {
				return WebAssembly.instantiateStreaming(response, imports).then(callback, function(reason) {
					err(`wasm streaming compile failed: ${reason}`);
					err("falling back to ArrayBuffer instantiation");
					return instantiateArrayBuffer(binaryFile, imports, callback);
				});
			});
			return instantiateArrayBuffer(binaryFile, imports, callback);
		}
		function getWasmImports() {
			return {
				"env": wasmImports,
				"wasi_snapshot_preview1": wasmImports
			};
		}
		function createWasm() {
			var info = getWasmImports();
			/** @param {WebAssembly.Module=} module*/
			function receiveInstance(instance, module) {
				wasmExports = instance.exports;
				Module["wasmExports"] = wasmExports;
				wasmMemory = wasmExports["memory"];
				assert(wasmMemory, "memory not found in wasm exports");
				updateMemoryViews();
				wasmTable = wasmExports["__indirect_function_table"];
				assert(wasmTable, "table not found in wasm exports");
				addOnInit(wasmExports["__wasm_call_ctors"]);
				removeRunDependency("wasm-instantiate");
				return wasmExports;
			}
			addRunDependency("wasm-instantiate");
			var trueModule = Module;
			function receiveInstantiationResult(result) {
				assert(Module === trueModule, "the Module object should not be replaced during async compilation - perhaps the order of HTML elements is wrong?");
				trueModule = null;
				receiveInstance(result["instance"]);
			}
			if (Module["instantiateWasm"]) try {
				return Module["instantiateWasm"](info, receiveInstance);
			} catch (e) {
				err(`Module.instantiateWasm callback failed with error: ${e}`);
				readyPromiseReject(e);
			}
			wasmBinaryFile ??= findWasmBinary();
			instantiateAsync(wasmBinary, wasmBinaryFile, info, receiveInstantiationResult).catch(readyPromiseReject);
			return {};
		}
		var tempDouble;
		var tempI64;
		(() => {
			var h16 = /* @__PURE__ */ new Int16Array(1);
			var h8 = new Int8Array(h16.buffer);
			h16[0] = 25459;
			if (h8[0] !== 115 || h8[1] !== 99) throw "Runtime error: expected the system to be little-endian! (Run with -sSUPPORT_BIG_ENDIAN to bypass)";
		})();
		if (Module["ENVIRONMENT"]) throw new Error("Module.ENVIRONMENT has been deprecated. To force the environment, use the ENVIRONMENT compile-time option (for example, -sENVIRONMENT=web or -sENVIRONMENT=node)");
		function legacyModuleProp(prop, newName, incoming = true) {
			if (!Object.getOwnPropertyDescriptor(Module, prop)) Object.defineProperty(Module, prop, {
				configurable: true,
				get() {
					let extra = incoming ? " (the initial value can be provided on Module, but after startup the value is only looked for on a local variable of that name)" : "";
					abort(`\`Module.${prop}\` has been replaced by \`${newName}\`` + extra);
				}
			});
		}
		function ignoredModuleProp(prop) {
			if (Object.getOwnPropertyDescriptor(Module, prop)) abort(`\`Module.${prop}\` was supplied but \`${prop}\` not included in INCOMING_MODULE_JS_API`);
		}
		function isExportedByForceFilesystem(name) {
			return name === "FS_createPath" || name === "FS_createDataFile" || name === "FS_createPreloadedFile" || name === "FS_unlink" || name === "addRunDependency" || name === "FS_createLazyFile" || name === "FS_createDevice" || name === "removeRunDependency";
		}
		/**
		* Intercept access to a global symbol.  This enables us to give informative
		* warnings/errors when folks attempt to use symbols they did not include in
		* their build, or no symbols that no longer exist.
		*/
		function hookGlobalSymbolAccess(sym, func) {
			if (typeof globalThis != "undefined" && !Object.getOwnPropertyDescriptor(globalThis, sym)) Object.defineProperty(globalThis, sym, {
				configurable: true,
				get() {
					func();
				}
			});
		}
		function missingGlobal(sym, msg) {
			hookGlobalSymbolAccess(sym, () => {
				warnOnce(`\`${sym}\` is not longer defined by emscripten. ${msg}`);
			});
		}
		missingGlobal("buffer", "Please use HEAP8.buffer or wasmMemory.buffer");
		missingGlobal("asm", "Please use wasmExports instead");
		function missingLibrarySymbol(sym) {
			hookGlobalSymbolAccess(sym, () => {
				var msg = `\`${sym}\` is a library symbol and not included by default; add it to your library.js __deps or to DEFAULT_LIBRARY_FUNCS_TO_INCLUDE on the command line`;
				var librarySymbol = sym;
				if (!librarySymbol.startsWith("_")) librarySymbol = "$" + sym;
				msg += ` (e.g. -sDEFAULT_LIBRARY_FUNCS_TO_INCLUDE='${librarySymbol}')`;
				if (isExportedByForceFilesystem(sym)) msg += ". Alternatively, forcing filesystem support (-sFORCE_FILESYSTEM) can export this for you";
				warnOnce(msg);
			});
			unexportedRuntimeSymbol(sym);
		}
		function unexportedRuntimeSymbol(sym) {
			if (!Object.getOwnPropertyDescriptor(Module, sym)) Object.defineProperty(Module, sym, {
				configurable: true,
				get() {
					var msg = `'${sym}' was not exported. add it to EXPORTED_RUNTIME_METHODS (see the Emscripten FAQ)`;
					if (isExportedByForceFilesystem(sym)) msg += ". Alternatively, forcing filesystem support (-sFORCE_FILESYSTEM) can export this for you";
					abort(msg);
				}
			});
		}
		var callRuntimeCallbacks = (callbacks) => {
			callbacks.forEach((f) => f(Module));
		};
		/**
		* @param {number} ptr
		* @param {string} type
		*/
		function getValue(ptr, type = "i8") {
			if (type.endsWith("*")) type = "*";
			switch (type) {
				case "i1": return HEAP8[ptr];
				case "i8": return HEAP8[ptr];
				case "i16": return HEAP16[ptr >> 1];
				case "i32": return HEAP32[ptr >> 2];
				case "i64": abort("to do getValue(i64) use WASM_BIGINT");
				case "float": return HEAPF32[ptr >> 2];
				case "double": return HEAPF64[ptr >> 3];
				case "*": return HEAPU32[ptr >> 2];
				default: abort(`invalid type for getValue: ${type}`);
			}
		}
		Module["noExitRuntime"];
		var ptrToString = (ptr) => {
			assert(typeof ptr === "number");
			ptr >>>= 0;
			return "0x" + ptr.toString(16).padStart(8, "0");
		};
		/**
		* @param {number} ptr
		* @param {number} value
		* @param {string} type
		*/
		function setValue(ptr, value, type = "i8") {
			if (type.endsWith("*")) type = "*";
			switch (type) {
				case "i1":
					HEAP8[ptr] = value;
					break;
				case "i8":
					HEAP8[ptr] = value;
					break;
				case "i16":
					HEAP16[ptr >> 1] = value;
					break;
				case "i32":
					HEAP32[ptr >> 2] = value;
					break;
				case "i64": abort("to do setValue(i64) use WASM_BIGINT");
				case "float":
					HEAPF32[ptr >> 2] = value;
					break;
				case "double":
					HEAPF64[ptr >> 3] = value;
					break;
				case "*":
					HEAPU32[ptr >> 2] = value;
					break;
				default: abort(`invalid type for setValue: ${type}`);
			}
		}
		var stackRestore = (val) => __emscripten_stack_restore(val);
		var stackSave = () => _emscripten_stack_get_current();
		var warnOnce = (text) => {
			warnOnce.shown ||= {};
			if (!warnOnce.shown[text]) {
				warnOnce.shown[text] = 1;
				if (ENVIRONMENT_IS_NODE) text = "warning: " + text;
				err(text);
			}
		};
		var UTF8Decoder = typeof TextDecoder != "undefined" ? new TextDecoder() : void 0;
		/**
		* Given a pointer 'idx' to a null-terminated UTF8-encoded string in the given
		* array that contains uint8 values, returns a copy of that string as a
		* Javascript String object.
		* heapOrArray is either a regular array, or a JavaScript typed array view.
		* @param {number=} idx
		* @param {number=} maxBytesToRead
		* @return {string}
		*/
		var UTF8ArrayToString = (heapOrArray, idx = 0, maxBytesToRead = NaN) => {
			var endIdx = idx + maxBytesToRead;
			var endPtr = idx;
			while (heapOrArray[endPtr] && !(endPtr >= endIdx)) ++endPtr;
			if (endPtr - idx > 16 && heapOrArray.buffer && UTF8Decoder) return UTF8Decoder.decode(heapOrArray.subarray(idx, endPtr));
			var str = "";
			while (idx < endPtr) {
				var u0 = heapOrArray[idx++];
				if (!(u0 & 128)) {
					str += String.fromCharCode(u0);
					continue;
				}
				var u1 = heapOrArray[idx++] & 63;
				if ((u0 & 224) == 192) {
					str += String.fromCharCode((u0 & 31) << 6 | u1);
					continue;
				}
				var u2 = heapOrArray[idx++] & 63;
				if ((u0 & 240) == 224) u0 = (u0 & 15) << 12 | u1 << 6 | u2;
				else {
					if ((u0 & 248) != 240) warnOnce("Invalid UTF-8 leading byte " + ptrToString(u0) + " encountered when deserializing a UTF-8 string in wasm memory to a JS string!");
					u0 = (u0 & 7) << 18 | u1 << 12 | u2 << 6 | heapOrArray[idx++] & 63;
				}
				if (u0 < 65536) str += String.fromCharCode(u0);
				else {
					var ch = u0 - 65536;
					str += String.fromCharCode(55296 | ch >> 10, 56320 | ch & 1023);
				}
			}
			return str;
		};
		/**
		* Given a pointer 'ptr' to a null-terminated UTF8-encoded string in the
		* emscripten HEAP, returns a copy of that string as a Javascript String object.
		*
		* @param {number} ptr
		* @param {number=} maxBytesToRead - An optional length that specifies the
		*   maximum number of bytes to read. You can omit this parameter to scan the
		*   string until the first 0 byte. If maxBytesToRead is passed, and the string
		*   at [ptr, ptr+maxBytesToReadr[ contains a null byte in the middle, then the
		*   string will cut short at that byte index (i.e. maxBytesToRead will not
		*   produce a string of exact length [ptr, ptr+maxBytesToRead[) N.B. mixing
		*   frequent uses of UTF8ToString() with and without maxBytesToRead may throw
		*   JS JIT optimizations off, so it is worth to consider consistently using one
		* @return {string}
		*/
		var UTF8ToString = (ptr, maxBytesToRead) => {
			assert(typeof ptr == "number", `UTF8ToString expects a number (got ${typeof ptr})`);
			return ptr ? UTF8ArrayToString(HEAPU8, ptr, maxBytesToRead) : "";
		};
		var ___assert_fail = (condition, filename, line, func) => {
			abort(`Assertion failed: ${UTF8ToString(condition)}, at: ` + [
				filename ? UTF8ToString(filename) : "unknown filename",
				line,
				func ? UTF8ToString(func) : "unknown function"
			]);
		};
		/** @suppress {duplicate } */
		function syscallGetVarargI() {
			assert(SYSCALLS.varargs != void 0);
			var ret = HEAP32[+SYSCALLS.varargs >> 2];
			SYSCALLS.varargs += 4;
			return ret;
		}
		var syscallGetVarargP = syscallGetVarargI;
		var PATH = {
			isAbs: (path) => path.charAt(0) === "/",
			splitPath: (filename) => {
				return /^(\/?|)([\s\S]*?)((?:\.{1,2}|[^\/]+?|)(\.[^.\/]*|))(?:[\/]*)$/.exec(filename).slice(1);
			},
			normalizeArray: (parts, allowAboveRoot) => {
				var up = 0;
				for (var i = parts.length - 1; i >= 0; i--) {
					var last = parts[i];
					if (last === ".") parts.splice(i, 1);
					else if (last === "..") {
						parts.splice(i, 1);
						up++;
					} else if (up) {
						parts.splice(i, 1);
						up--;
					}
				}
				if (allowAboveRoot) for (; up; up--) parts.unshift("..");
				return parts;
			},
			normalize: (path) => {
				var isAbsolute = PATH.isAbs(path), trailingSlash = path.substr(-1) === "/";
				path = PATH.normalizeArray(path.split("/").filter((p) => !!p), !isAbsolute).join("/");
				if (!path && !isAbsolute) path = ".";
				if (path && trailingSlash) path += "/";
				return (isAbsolute ? "/" : "") + path;
			},
			dirname: (path) => {
				var result = PATH.splitPath(path), root = result[0], dir = result[1];
				if (!root && !dir) return ".";
				if (dir) dir = dir.substr(0, dir.length - 1);
				return root + dir;
			},
			basename: (path) => {
				if (path === "/") return "/";
				path = PATH.normalize(path);
				path = path.replace(/\/$/, "");
				var lastSlash = path.lastIndexOf("/");
				if (lastSlash === -1) return path;
				return path.substr(lastSlash + 1);
			},
			join: (...paths) => PATH.normalize(paths.join("/")),
			join2: (l, r) => PATH.normalize(l + "/" + r)
		};
		var initRandomFill = () => {
			if (typeof crypto == "object" && typeof crypto["getRandomValues"] == "function") return (view) => crypto.getRandomValues(view);
			else if (ENVIRONMENT_IS_NODE) try {
				var crypto_module = require("crypto");
				if (crypto_module["randomFillSync"]) return (view) => crypto_module["randomFillSync"](view);
				var randomBytes = crypto_module["randomBytes"];
				return (view) => (view.set(randomBytes(view.byteLength)), view);
			} catch (e) {}
			abort("no cryptographic support found for randomDevice. consider polyfilling it if you want to use something insecure like Math.random(), e.g. put this in a --pre-js: var crypto = { getRandomValues: (array) => { for (var i = 0; i < array.length; i++) array[i] = (Math.random()*256)|0 } };");
		};
		var randomFill = (view) => {
			return (randomFill = initRandomFill())(view);
		};
		var PATH_FS = {
			resolve: (...args) => {
				var resolvedPath = "", resolvedAbsolute = false;
				for (var i = args.length - 1; i >= -1 && !resolvedAbsolute; i--) {
					var path = i >= 0 ? args[i] : FS.cwd();
					if (typeof path != "string") throw new TypeError("Arguments to path.resolve must be strings");
					else if (!path) return "";
					resolvedPath = path + "/" + resolvedPath;
					resolvedAbsolute = PATH.isAbs(path);
				}
				resolvedPath = PATH.normalizeArray(resolvedPath.split("/").filter((p) => !!p), !resolvedAbsolute).join("/");
				return (resolvedAbsolute ? "/" : "") + resolvedPath || ".";
			},
			relative: (from, to) => {
				from = PATH_FS.resolve(from).substr(1);
				to = PATH_FS.resolve(to).substr(1);
				function trim(arr) {
					var start = 0;
					for (; start < arr.length; start++) if (arr[start] !== "") break;
					var end = arr.length - 1;
					for (; end >= 0; end--) if (arr[end] !== "") break;
					if (start > end) return [];
					return arr.slice(start, end - start + 1);
				}
				var fromParts = trim(from.split("/"));
				var toParts = trim(to.split("/"));
				var length = Math.min(fromParts.length, toParts.length);
				var samePartsLength = length;
				for (var i = 0; i < length; i++) if (fromParts[i] !== toParts[i]) {
					samePartsLength = i;
					break;
				}
				var outputParts = [];
				for (var i = samePartsLength; i < fromParts.length; i++) outputParts.push("..");
				outputParts = outputParts.concat(toParts.slice(samePartsLength));
				return outputParts.join("/");
			}
		};
		var FS_stdin_getChar_buffer = [];
		var lengthBytesUTF8 = (str) => {
			var len = 0;
			for (var i = 0; i < str.length; ++i) {
				var c = str.charCodeAt(i);
				if (c <= 127) len++;
				else if (c <= 2047) len += 2;
				else if (c >= 55296 && c <= 57343) {
					len += 4;
					++i;
				} else len += 3;
			}
			return len;
		};
		var stringToUTF8Array = (str, heap, outIdx, maxBytesToWrite) => {
			assert(typeof str === "string", `stringToUTF8Array expects a string (got ${typeof str})`);
			if (!(maxBytesToWrite > 0)) return 0;
			var startIdx = outIdx;
			var endIdx = outIdx + maxBytesToWrite - 1;
			for (var i = 0; i < str.length; ++i) {
				var u = str.charCodeAt(i);
				if (u >= 55296 && u <= 57343) {
					var u1 = str.charCodeAt(++i);
					u = 65536 + ((u & 1023) << 10) | u1 & 1023;
				}
				if (u <= 127) {
					if (outIdx >= endIdx) break;
					heap[outIdx++] = u;
				} else if (u <= 2047) {
					if (outIdx + 1 >= endIdx) break;
					heap[outIdx++] = 192 | u >> 6;
					heap[outIdx++] = 128 | u & 63;
				} else if (u <= 65535) {
					if (outIdx + 2 >= endIdx) break;
					heap[outIdx++] = 224 | u >> 12;
					heap[outIdx++] = 128 | u >> 6 & 63;
					heap[outIdx++] = 128 | u & 63;
				} else {
					if (outIdx + 3 >= endIdx) break;
					if (u > 1114111) warnOnce("Invalid Unicode code point " + ptrToString(u) + " encountered when serializing a JS string to a UTF-8 string in wasm memory! (Valid unicode code points should be in range 0-0x10FFFF).");
					heap[outIdx++] = 240 | u >> 18;
					heap[outIdx++] = 128 | u >> 12 & 63;
					heap[outIdx++] = 128 | u >> 6 & 63;
					heap[outIdx++] = 128 | u & 63;
				}
			}
			heap[outIdx] = 0;
			return outIdx - startIdx;
		};
		/** @type {function(string, boolean=, number=)} */
		function intArrayFromString(stringy, dontAddNull, length) {
			var len = lengthBytesUTF8(stringy) + 1;
			var u8array = new Array(len);
			u8array.length = stringToUTF8Array(stringy, u8array, 0, u8array.length);
			return u8array;
		}
		var FS_stdin_getChar = () => {
			if (!FS_stdin_getChar_buffer.length) {
				var result = null;
				if (ENVIRONMENT_IS_NODE) {
					var BUFSIZE = 256;
					var buf = Buffer.alloc(BUFSIZE);
					var bytesRead = 0;
					/** @suppress {missingProperties} */
					var fd = process.stdin.fd;
					try {
						bytesRead = fs.readSync(fd, buf, 0, BUFSIZE);
					} catch (e) {
						if (e.toString().includes("EOF")) bytesRead = 0;
						else throw e;
					}
					if (bytesRead > 0) result = buf.slice(0, bytesRead).toString("utf-8");
				} else if (typeof window != "undefined" && typeof window.prompt == "function") {
					result = window.prompt("Input: ");
					if (result !== null) result += "\n";
				} else if (typeof readline == "function") {
					result = readline();
					if (result) result += "\n";
				}
				if (!result) return null;
				FS_stdin_getChar_buffer = intArrayFromString(result);
			}
			return FS_stdin_getChar_buffer.shift();
		};
		var TTY = {
			ttys: [],
			init() {},
			shutdown() {},
			register(dev, ops) {
				TTY.ttys[dev] = {
					input: [],
					output: [],
					ops
				};
				FS.registerDevice(dev, TTY.stream_ops);
			},
			stream_ops: {
				open(stream) {
					var tty = TTY.ttys[stream.node.rdev];
					if (!tty) throw new FS.ErrnoError(43);
					stream.tty = tty;
					stream.seekable = false;
				},
				close(stream) {
					stream.tty.ops.fsync(stream.tty);
				},
				fsync(stream) {
					stream.tty.ops.fsync(stream.tty);
				},
				read(stream, buffer, offset, length, pos) {
					if (!stream.tty || !stream.tty.ops.get_char) throw new FS.ErrnoError(60);
					var bytesRead = 0;
					for (var i = 0; i < length; i++) {
						var result;
						try {
							result = stream.tty.ops.get_char(stream.tty);
						} catch (e) {
							throw new FS.ErrnoError(29);
						}
						if (result === void 0 && bytesRead === 0) throw new FS.ErrnoError(6);
						if (result === null || result === void 0) break;
						bytesRead++;
						buffer[offset + i] = result;
					}
					if (bytesRead) stream.node.timestamp = Date.now();
					return bytesRead;
				},
				write(stream, buffer, offset, length, pos) {
					if (!stream.tty || !stream.tty.ops.put_char) throw new FS.ErrnoError(60);
					try {
						for (var i = 0; i < length; i++) stream.tty.ops.put_char(stream.tty, buffer[offset + i]);
					} catch (e) {
						throw new FS.ErrnoError(29);
					}
					if (length) stream.node.timestamp = Date.now();
					return i;
				}
			},
			default_tty_ops: {
				get_char(tty) {
					return FS_stdin_getChar();
				},
				put_char(tty, val) {
					if (val === null || val === 10) {
						out(UTF8ArrayToString(tty.output));
						tty.output = [];
					} else if (val != 0) tty.output.push(val);
				},
				fsync(tty) {
					if (tty.output && tty.output.length > 0) {
						out(UTF8ArrayToString(tty.output));
						tty.output = [];
					}
				},
				ioctl_tcgets(tty) {
					return {
						c_iflag: 25856,
						c_oflag: 5,
						c_cflag: 191,
						c_lflag: 35387,
						c_cc: [
							3,
							28,
							127,
							21,
							4,
							0,
							1,
							0,
							17,
							19,
							26,
							0,
							18,
							15,
							23,
							22,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0,
							0
						]
					};
				},
				ioctl_tcsets(tty, optional_actions, data) {
					return 0;
				},
				ioctl_tiocgwinsz(tty) {
					return [24, 80];
				}
			},
			default_tty1_ops: {
				put_char(tty, val) {
					if (val === null || val === 10) {
						err(UTF8ArrayToString(tty.output));
						tty.output = [];
					} else if (val != 0) tty.output.push(val);
				},
				fsync(tty) {
					if (tty.output && tty.output.length > 0) {
						err(UTF8ArrayToString(tty.output));
						tty.output = [];
					}
				}
			}
		};
		var zeroMemory = (address, size) => {
			HEAPU8.fill(0, address, address + size);
		};
		var alignMemory = (size, alignment) => {
			assert(alignment, "alignment argument is required");
			return Math.ceil(size / alignment) * alignment;
		};
		var mmapAlloc = (size) => {
			size = alignMemory(size, 65536);
			var ptr = _emscripten_builtin_memalign(65536, size);
			if (ptr) zeroMemory(ptr, size);
			return ptr;
		};
		var MEMFS = {
			ops_table: null,
			mount(mount) {
				return MEMFS.createNode(null, "/", 16895, 0);
			},
			createNode(parent, name, mode, dev) {
				if (FS.isBlkdev(mode) || FS.isFIFO(mode)) throw new FS.ErrnoError(63);
				MEMFS.ops_table ||= {
					dir: {
						node: {
							getattr: MEMFS.node_ops.getattr,
							setattr: MEMFS.node_ops.setattr,
							lookup: MEMFS.node_ops.lookup,
							mknod: MEMFS.node_ops.mknod,
							rename: MEMFS.node_ops.rename,
							unlink: MEMFS.node_ops.unlink,
							rmdir: MEMFS.node_ops.rmdir,
							readdir: MEMFS.node_ops.readdir,
							symlink: MEMFS.node_ops.symlink
						},
						stream: { llseek: MEMFS.stream_ops.llseek }
					},
					file: {
						node: {
							getattr: MEMFS.node_ops.getattr,
							setattr: MEMFS.node_ops.setattr
						},
						stream: {
							llseek: MEMFS.stream_ops.llseek,
							read: MEMFS.stream_ops.read,
							write: MEMFS.stream_ops.write,
							allocate: MEMFS.stream_ops.allocate,
							mmap: MEMFS.stream_ops.mmap,
							msync: MEMFS.stream_ops.msync
						}
					},
					link: {
						node: {
							getattr: MEMFS.node_ops.getattr,
							setattr: MEMFS.node_ops.setattr,
							readlink: MEMFS.node_ops.readlink
						},
						stream: {}
					},
					chrdev: {
						node: {
							getattr: MEMFS.node_ops.getattr,
							setattr: MEMFS.node_ops.setattr
						},
						stream: FS.chrdev_stream_ops
					}
				};
				var node = FS.createNode(parent, name, mode, dev);
				if (FS.isDir(node.mode)) {
					node.node_ops = MEMFS.ops_table.dir.node;
					node.stream_ops = MEMFS.ops_table.dir.stream;
					node.contents = {};
				} else if (FS.isFile(node.mode)) {
					node.node_ops = MEMFS.ops_table.file.node;
					node.stream_ops = MEMFS.ops_table.file.stream;
					node.usedBytes = 0;
					node.contents = null;
				} else if (FS.isLink(node.mode)) {
					node.node_ops = MEMFS.ops_table.link.node;
					node.stream_ops = MEMFS.ops_table.link.stream;
				} else if (FS.isChrdev(node.mode)) {
					node.node_ops = MEMFS.ops_table.chrdev.node;
					node.stream_ops = MEMFS.ops_table.chrdev.stream;
				}
				node.timestamp = Date.now();
				if (parent) {
					parent.contents[name] = node;
					parent.timestamp = node.timestamp;
				}
				return node;
			},
			getFileDataAsTypedArray(node) {
				if (!node.contents) return /* @__PURE__ */ new Uint8Array(0);
				if (node.contents.subarray) return node.contents.subarray(0, node.usedBytes);
				return new Uint8Array(node.contents);
			},
			expandFileStorage(node, newCapacity) {
				var prevCapacity = node.contents ? node.contents.length : 0;
				if (prevCapacity >= newCapacity) return;
				newCapacity = Math.max(newCapacity, prevCapacity * (prevCapacity < 1048576 ? 2 : 1.125) >>> 0);
				if (prevCapacity != 0) newCapacity = Math.max(newCapacity, 256);
				var oldContents = node.contents;
				node.contents = new Uint8Array(newCapacity);
				if (node.usedBytes > 0) node.contents.set(oldContents.subarray(0, node.usedBytes), 0);
			},
			resizeFileStorage(node, newSize) {
				if (node.usedBytes == newSize) return;
				if (newSize == 0) {
					node.contents = null;
					node.usedBytes = 0;
				} else {
					var oldContents = node.contents;
					node.contents = new Uint8Array(newSize);
					if (oldContents) node.contents.set(oldContents.subarray(0, Math.min(newSize, node.usedBytes)));
					node.usedBytes = newSize;
				}
			},
			node_ops: {
				getattr(node) {
					var attr = {};
					attr.dev = FS.isChrdev(node.mode) ? node.id : 1;
					attr.ino = node.id;
					attr.mode = node.mode;
					attr.nlink = 1;
					attr.uid = 0;
					attr.gid = 0;
					attr.rdev = node.rdev;
					if (FS.isDir(node.mode)) attr.size = 4096;
					else if (FS.isFile(node.mode)) attr.size = node.usedBytes;
					else if (FS.isLink(node.mode)) attr.size = node.link.length;
					else attr.size = 0;
					attr.atime = new Date(node.timestamp);
					attr.mtime = new Date(node.timestamp);
					attr.ctime = new Date(node.timestamp);
					attr.blksize = 4096;
					attr.blocks = Math.ceil(attr.size / attr.blksize);
					return attr;
				},
				setattr(node, attr) {
					if (attr.mode !== void 0) node.mode = attr.mode;
					if (attr.timestamp !== void 0) node.timestamp = attr.timestamp;
					if (attr.size !== void 0) MEMFS.resizeFileStorage(node, attr.size);
				},
				lookup(parent, name) {
					throw FS.genericErrors[44];
				},
				mknod(parent, name, mode, dev) {
					return MEMFS.createNode(parent, name, mode, dev);
				},
				rename(old_node, new_dir, new_name) {
					if (FS.isDir(old_node.mode)) {
						var new_node;
						try {
							new_node = FS.lookupNode(new_dir, new_name);
						} catch (e) {}
						if (new_node) for (var i in new_node.contents) throw new FS.ErrnoError(55);
					}
					delete old_node.parent.contents[old_node.name];
					old_node.parent.timestamp = Date.now();
					old_node.name = new_name;
					new_dir.contents[new_name] = old_node;
					new_dir.timestamp = old_node.parent.timestamp;
				},
				unlink(parent, name) {
					delete parent.contents[name];
					parent.timestamp = Date.now();
				},
				rmdir(parent, name) {
					for (var i in FS.lookupNode(parent, name).contents) throw new FS.ErrnoError(55);
					delete parent.contents[name];
					parent.timestamp = Date.now();
				},
				readdir(node) {
					var entries = [".", ".."];
					for (var key of Object.keys(node.contents)) entries.push(key);
					return entries;
				},
				symlink(parent, newname, oldpath) {
					var node = MEMFS.createNode(parent, newname, 41471, 0);
					node.link = oldpath;
					return node;
				},
				readlink(node) {
					if (!FS.isLink(node.mode)) throw new FS.ErrnoError(28);
					return node.link;
				}
			},
			stream_ops: {
				read(stream, buffer, offset, length, position) {
					var contents = stream.node.contents;
					if (position >= stream.node.usedBytes) return 0;
					var size = Math.min(stream.node.usedBytes - position, length);
					assert(size >= 0);
					if (size > 8 && contents.subarray) buffer.set(contents.subarray(position, position + size), offset);
					else for (var i = 0; i < size; i++) buffer[offset + i] = contents[position + i];
					return size;
				},
				write(stream, buffer, offset, length, position, canOwn) {
					assert(!(buffer instanceof ArrayBuffer));
					if (buffer.buffer === HEAP8.buffer) canOwn = false;
					if (!length) return 0;
					var node = stream.node;
					node.timestamp = Date.now();
					if (buffer.subarray && (!node.contents || node.contents.subarray)) {
						if (canOwn) {
							assert(position === 0, "canOwn must imply no weird position inside the file");
							node.contents = buffer.subarray(offset, offset + length);
							node.usedBytes = length;
							return length;
						} else if (node.usedBytes === 0 && position === 0) {
							node.contents = buffer.slice(offset, offset + length);
							node.usedBytes = length;
							return length;
						} else if (position + length <= node.usedBytes) {
							node.contents.set(buffer.subarray(offset, offset + length), position);
							return length;
						}
					}
					MEMFS.expandFileStorage(node, position + length);
					if (node.contents.subarray && buffer.subarray) node.contents.set(buffer.subarray(offset, offset + length), position);
					else for (var i = 0; i < length; i++) node.contents[position + i] = buffer[offset + i];
					node.usedBytes = Math.max(node.usedBytes, position + length);
					return length;
				},
				llseek(stream, offset, whence) {
					var position = offset;
					if (whence === 1) position += stream.position;
					else if (whence === 2) {
						if (FS.isFile(stream.node.mode)) position += stream.node.usedBytes;
					}
					if (position < 0) throw new FS.ErrnoError(28);
					return position;
				},
				allocate(stream, offset, length) {
					MEMFS.expandFileStorage(stream.node, offset + length);
					stream.node.usedBytes = Math.max(stream.node.usedBytes, offset + length);
				},
				mmap(stream, length, position, prot, flags) {
					if (!FS.isFile(stream.node.mode)) throw new FS.ErrnoError(43);
					var ptr;
					var allocated;
					var contents = stream.node.contents;
					if (!(flags & 2) && contents && contents.buffer === HEAP8.buffer) {
						allocated = false;
						ptr = contents.byteOffset;
					} else {
						allocated = true;
						ptr = mmapAlloc(length);
						if (!ptr) throw new FS.ErrnoError(48);
						if (contents) {
							if (position > 0 || position + length < contents.length) {
								if (contents.subarray) contents = contents.subarray(position, position + length);
								else contents = Array.prototype.slice.call(contents, position, position + length);
							}
							HEAP8.set(contents, ptr);
						}
					}
					return {
						ptr,
						allocated
					};
				},
				msync(stream, buffer, offset, length, mmapFlags) {
					MEMFS.stream_ops.write(stream, buffer, 0, length, offset, false);
					return 0;
				}
			}
		};
		/** @param {boolean=} noRunDep */
		var asyncLoad = (url, onload, onerror, noRunDep) => {
			var dep = getUniqueRunDependency(`al ${url}`);
			readAsync(url).then((arrayBuffer) => {
				assert(arrayBuffer, `Loading data file "${url}" failed (no arrayBuffer).`);
				onload(new Uint8Array(arrayBuffer));
				if (dep) removeRunDependency(dep);
			}, (err) => {
				if (onerror) onerror();
				else throw `Loading data file "${url}" failed.`;
			});
			if (dep) addRunDependency(dep);
		};
		var FS_createDataFile = (parent, name, fileData, canRead, canWrite, canOwn) => {
			FS.createDataFile(parent, name, fileData, canRead, canWrite, canOwn);
		};
		var preloadPlugins = Module["preloadPlugins"] || [];
		var FS_handledByPreloadPlugin = (byteArray, fullname, finish, onerror) => {
			if (typeof Browser != "undefined") Browser.init();
			var handled = false;
			preloadPlugins.forEach((plugin) => {
				if (handled) return;
				if (plugin["canHandle"](fullname)) {
					plugin["handle"](byteArray, fullname, finish, onerror);
					handled = true;
				}
			});
			return handled;
		};
		var FS_createPreloadedFile = (parent, name, url, canRead, canWrite, onload, onerror, dontCreateFile, canOwn, preFinish) => {
			var fullname = name ? PATH_FS.resolve(PATH.join2(parent, name)) : parent;
			var dep = getUniqueRunDependency(`cp ${fullname}`);
			function processData(byteArray) {
				function finish(byteArray) {
					preFinish?.();
					if (!dontCreateFile) FS_createDataFile(parent, name, byteArray, canRead, canWrite, canOwn);
					onload?.();
					removeRunDependency(dep);
				}
				if (FS_handledByPreloadPlugin(byteArray, fullname, finish, () => {
					onerror?.();
					removeRunDependency(dep);
				})) return;
				finish(byteArray);
			}
			addRunDependency(dep);
			if (typeof url == "string") asyncLoad(url, processData, onerror);
			else processData(url);
		};
		var FS_modeStringToFlags = (str) => {
			var flags = {
				"r": 0,
				"r+": 2,
				"w": 577,
				"w+": 578,
				"a": 1089,
				"a+": 1090
			}[str];
			if (typeof flags == "undefined") throw new Error(`Unknown file open mode: ${str}`);
			return flags;
		};
		var FS_getMode = (canRead, canWrite) => {
			var mode = 0;
			if (canRead) mode |= 365;
			if (canWrite) mode |= 146;
			return mode;
		};
		var strError = (errno) => {
			return UTF8ToString(_strerror(errno));
		};
		var ERRNO_CODES = {
			"EPERM": 63,
			"ENOENT": 44,
			"ESRCH": 71,
			"EINTR": 27,
			"EIO": 29,
			"ENXIO": 60,
			"E2BIG": 1,
			"ENOEXEC": 45,
			"EBADF": 8,
			"ECHILD": 12,
			"EAGAIN": 6,
			"EWOULDBLOCK": 6,
			"ENOMEM": 48,
			"EACCES": 2,
			"EFAULT": 21,
			"ENOTBLK": 105,
			"EBUSY": 10,
			"EEXIST": 20,
			"EXDEV": 75,
			"ENODEV": 43,
			"ENOTDIR": 54,
			"EISDIR": 31,
			"EINVAL": 28,
			"ENFILE": 41,
			"EMFILE": 33,
			"ENOTTY": 59,
			"ETXTBSY": 74,
			"EFBIG": 22,
			"ENOSPC": 51,
			"ESPIPE": 70,
			"EROFS": 69,
			"EMLINK": 34,
			"EPIPE": 64,
			"EDOM": 18,
			"ERANGE": 68,
			"ENOMSG": 49,
			"EIDRM": 24,
			"ECHRNG": 106,
			"EL2NSYNC": 156,
			"EL3HLT": 107,
			"EL3RST": 108,
			"ELNRNG": 109,
			"EUNATCH": 110,
			"ENOCSI": 111,
			"EL2HLT": 112,
			"EDEADLK": 16,
			"ENOLCK": 46,
			"EBADE": 113,
			"EBADR": 114,
			"EXFULL": 115,
			"ENOANO": 104,
			"EBADRQC": 103,
			"EBADSLT": 102,
			"EDEADLOCK": 16,
			"EBFONT": 101,
			"ENOSTR": 100,
			"ENODATA": 116,
			"ETIME": 117,
			"ENOSR": 118,
			"ENONET": 119,
			"ENOPKG": 120,
			"EREMOTE": 121,
			"ENOLINK": 47,
			"EADV": 122,
			"ESRMNT": 123,
			"ECOMM": 124,
			"EPROTO": 65,
			"EMULTIHOP": 36,
			"EDOTDOT": 125,
			"EBADMSG": 9,
			"ENOTUNIQ": 126,
			"EBADFD": 127,
			"EREMCHG": 128,
			"ELIBACC": 129,
			"ELIBBAD": 130,
			"ELIBSCN": 131,
			"ELIBMAX": 132,
			"ELIBEXEC": 133,
			"ENOSYS": 52,
			"ENOTEMPTY": 55,
			"ENAMETOOLONG": 37,
			"ELOOP": 32,
			"EOPNOTSUPP": 138,
			"EPFNOSUPPORT": 139,
			"ECONNRESET": 15,
			"ENOBUFS": 42,
			"EAFNOSUPPORT": 5,
			"EPROTOTYPE": 67,
			"ENOTSOCK": 57,
			"ENOPROTOOPT": 50,
			"ESHUTDOWN": 140,
			"ECONNREFUSED": 14,
			"EADDRINUSE": 3,
			"ECONNABORTED": 13,
			"ENETUNREACH": 40,
			"ENETDOWN": 38,
			"ETIMEDOUT": 73,
			"EHOSTDOWN": 142,
			"EHOSTUNREACH": 23,
			"EINPROGRESS": 26,
			"EALREADY": 7,
			"EDESTADDRREQ": 17,
			"EMSGSIZE": 35,
			"EPROTONOSUPPORT": 66,
			"ESOCKTNOSUPPORT": 137,
			"EADDRNOTAVAIL": 4,
			"ENETRESET": 39,
			"EISCONN": 30,
			"ENOTCONN": 53,
			"ETOOMANYREFS": 141,
			"EUSERS": 136,
			"EDQUOT": 19,
			"ESTALE": 72,
			"ENOTSUP": 138,
			"ENOMEDIUM": 148,
			"EILSEQ": 25,
			"EOVERFLOW": 61,
			"ECANCELED": 11,
			"ENOTRECOVERABLE": 56,
			"EOWNERDEAD": 62,
			"ESTRPIPE": 135
		};
		var FS = {
			root: null,
			mounts: [],
			devices: {},
			streams: [],
			nextInode: 1,
			nameTable: null,
			currentPath: "/",
			initialized: false,
			ignorePermissions: true,
			ErrnoError: class extends Error {
				constructor(errno) {
					super(runtimeInitialized ? strError(errno) : "");
					this.name = "ErrnoError";
					this.errno = errno;
					for (var key in ERRNO_CODES) if (ERRNO_CODES[key] === errno) {
						this.code = key;
						break;
					}
				}
			},
			genericErrors: {},
			filesystems: null,
			syncFSRequests: 0,
			readFiles: {},
			FSStream: class {
				constructor() {
					this.shared = {};
				}
				get object() {
					return this.node;
				}
				set object(val) {
					this.node = val;
				}
				get isRead() {
					return (this.flags & 2097155) !== 1;
				}
				get isWrite() {
					return (this.flags & 2097155) !== 0;
				}
				get isAppend() {
					return this.flags & 1024;
				}
				get flags() {
					return this.shared.flags;
				}
				set flags(val) {
					this.shared.flags = val;
				}
				get position() {
					return this.shared.position;
				}
				set position(val) {
					this.shared.position = val;
				}
			},
			FSNode: class {
				constructor(parent, name, mode, rdev) {
					if (!parent) parent = this;
					this.parent = parent;
					this.mount = parent.mount;
					this.mounted = null;
					this.id = FS.nextInode++;
					this.name = name;
					this.mode = mode;
					this.node_ops = {};
					this.stream_ops = {};
					this.rdev = rdev;
					this.readMode = 365;
					this.writeMode = 146;
				}
				get read() {
					return (this.mode & this.readMode) === this.readMode;
				}
				set read(val) {
					val ? this.mode |= this.readMode : this.mode &= ~this.readMode;
				}
				get write() {
					return (this.mode & this.writeMode) === this.writeMode;
				}
				set write(val) {
					val ? this.mode |= this.writeMode : this.mode &= ~this.writeMode;
				}
				get isFolder() {
					return FS.isDir(this.mode);
				}
				get isDevice() {
					return FS.isChrdev(this.mode);
				}
			},
			lookupPath(path, opts = {}) {
				path = PATH_FS.resolve(path);
				if (!path) return {
					path: "",
					node: null
				};
				opts = Object.assign({
					follow_mount: true,
					recurse_count: 0
				}, opts);
				if (opts.recurse_count > 8) throw new FS.ErrnoError(32);
				var parts = path.split("/").filter((p) => !!p);
				var current = FS.root;
				var current_path = "/";
				for (var i = 0; i < parts.length; i++) {
					var islast = i === parts.length - 1;
					if (islast && opts.parent) break;
					current = FS.lookupNode(current, parts[i]);
					current_path = PATH.join2(current_path, parts[i]);
					if (FS.isMountpoint(current)) {
						if (!islast || islast && opts.follow_mount) current = current.mounted.root;
					}
					if (!islast || opts.follow) {
						var count = 0;
						while (FS.isLink(current.mode)) {
							var link = FS.readlink(current_path);
							current_path = PATH_FS.resolve(PATH.dirname(current_path), link);
							current = FS.lookupPath(current_path, { recurse_count: opts.recurse_count + 1 }).node;
							if (count++ > 40) throw new FS.ErrnoError(32);
						}
					}
				}
				return {
					path: current_path,
					node: current
				};
			},
			getPath(node) {
				var path;
				while (true) {
					if (FS.isRoot(node)) {
						var mount = node.mount.mountpoint;
						if (!path) return mount;
						return mount[mount.length - 1] !== "/" ? `${mount}/${path}` : mount + path;
					}
					path = path ? `${node.name}/${path}` : node.name;
					node = node.parent;
				}
			},
			hashName(parentid, name) {
				var hash = 0;
				for (var i = 0; i < name.length; i++) hash = (hash << 5) - hash + name.charCodeAt(i) | 0;
				return (parentid + hash >>> 0) % FS.nameTable.length;
			},
			hashAddNode(node) {
				var hash = FS.hashName(node.parent.id, node.name);
				node.name_next = FS.nameTable[hash];
				FS.nameTable[hash] = node;
			},
			hashRemoveNode(node) {
				var hash = FS.hashName(node.parent.id, node.name);
				if (FS.nameTable[hash] === node) FS.nameTable[hash] = node.name_next;
				else {
					var current = FS.nameTable[hash];
					while (current) {
						if (current.name_next === node) {
							current.name_next = node.name_next;
							break;
						}
						current = current.name_next;
					}
				}
			},
			lookupNode(parent, name) {
				var errCode = FS.mayLookup(parent);
				if (errCode) throw new FS.ErrnoError(errCode);
				var hash = FS.hashName(parent.id, name);
				for (var node = FS.nameTable[hash]; node; node = node.name_next) {
					var nodeName = node.name;
					if (node.parent.id === parent.id && nodeName === name) return node;
				}
				return FS.lookup(parent, name);
			},
			createNode(parent, name, mode, rdev) {
				assert(typeof parent == "object");
				var node = new FS.FSNode(parent, name, mode, rdev);
				FS.hashAddNode(node);
				return node;
			},
			destroyNode(node) {
				FS.hashRemoveNode(node);
			},
			isRoot(node) {
				return node === node.parent;
			},
			isMountpoint(node) {
				return !!node.mounted;
			},
			isFile(mode) {
				return (mode & 61440) === 32768;
			},
			isDir(mode) {
				return (mode & 61440) === 16384;
			},
			isLink(mode) {
				return (mode & 61440) === 40960;
			},
			isChrdev(mode) {
				return (mode & 61440) === 8192;
			},
			isBlkdev(mode) {
				return (mode & 61440) === 24576;
			},
			isFIFO(mode) {
				return (mode & 61440) === 4096;
			},
			isSocket(mode) {
				return (mode & 49152) === 49152;
			},
			flagsToPermissionString(flag) {
				var perms = [
					"r",
					"w",
					"rw"
				][flag & 3];
				if (flag & 512) perms += "w";
				return perms;
			},
			nodePermissions(node, perms) {
				if (FS.ignorePermissions) return 0;
				if (perms.includes("r") && !(node.mode & 292)) return 2;
				else if (perms.includes("w") && !(node.mode & 146)) return 2;
				else if (perms.includes("x") && !(node.mode & 73)) return 2;
				return 0;
			},
			mayLookup(dir) {
				if (!FS.isDir(dir.mode)) return 54;
				var errCode = FS.nodePermissions(dir, "x");
				if (errCode) return errCode;
				if (!dir.node_ops.lookup) return 2;
				return 0;
			},
			mayCreate(dir, name) {
				try {
					FS.lookupNode(dir, name);
					return 20;
				} catch (e) {}
				return FS.nodePermissions(dir, "wx");
			},
			mayDelete(dir, name, isdir) {
				var node;
				try {
					node = FS.lookupNode(dir, name);
				} catch (e) {
					return e.errno;
				}
				var errCode = FS.nodePermissions(dir, "wx");
				if (errCode) return errCode;
				if (isdir) {
					if (!FS.isDir(node.mode)) return 54;
					if (FS.isRoot(node) || FS.getPath(node) === FS.cwd()) return 10;
				} else if (FS.isDir(node.mode)) return 31;
				return 0;
			},
			mayOpen(node, flags) {
				if (!node) return 44;
				if (FS.isLink(node.mode)) return 32;
				else if (FS.isDir(node.mode)) {
					if (FS.flagsToPermissionString(flags) !== "r" || flags & 512) return 31;
				}
				return FS.nodePermissions(node, FS.flagsToPermissionString(flags));
			},
			MAX_OPEN_FDS: 4096,
			nextfd() {
				for (var fd = 0; fd <= FS.MAX_OPEN_FDS; fd++) if (!FS.streams[fd]) return fd;
				throw new FS.ErrnoError(33);
			},
			getStreamChecked(fd) {
				var stream = FS.getStream(fd);
				if (!stream) throw new FS.ErrnoError(8);
				return stream;
			},
			getStream: (fd) => FS.streams[fd],
			createStream(stream, fd = -1) {
				assert(fd >= -1);
				stream = Object.assign(new FS.FSStream(), stream);
				if (fd == -1) fd = FS.nextfd();
				stream.fd = fd;
				FS.streams[fd] = stream;
				return stream;
			},
			closeStream(fd) {
				FS.streams[fd] = null;
			},
			dupStream(origStream, fd = -1) {
				var stream = FS.createStream(origStream, fd);
				stream.stream_ops?.dup?.(stream);
				return stream;
			},
			chrdev_stream_ops: {
				open(stream) {
					stream.stream_ops = FS.getDevice(stream.node.rdev).stream_ops;
					stream.stream_ops.open?.(stream);
				},
				llseek() {
					throw new FS.ErrnoError(70);
				}
			},
			major: (dev) => dev >> 8,
			minor: (dev) => dev & 255,
			makedev: (ma, mi) => ma << 8 | mi,
			registerDevice(dev, ops) {
				FS.devices[dev] = { stream_ops: ops };
			},
			getDevice: (dev) => FS.devices[dev],
			getMounts(mount) {
				var mounts = [];
				var check = [mount];
				while (check.length) {
					var m = check.pop();
					mounts.push(m);
					check.push(...m.mounts);
				}
				return mounts;
			},
			syncfs(populate, callback) {
				if (typeof populate == "function") {
					callback = populate;
					populate = false;
				}
				FS.syncFSRequests++;
				if (FS.syncFSRequests > 1) err(`warning: ${FS.syncFSRequests} FS.syncfs operations in flight at once, probably just doing extra work`);
				var mounts = FS.getMounts(FS.root.mount);
				var completed = 0;
				function doCallback(errCode) {
					assert(FS.syncFSRequests > 0);
					FS.syncFSRequests--;
					return callback(errCode);
				}
				function done(errCode) {
					if (errCode) {
						if (!done.errored) {
							done.errored = true;
							return doCallback(errCode);
						}
						return;
					}
					if (++completed >= mounts.length) doCallback(null);
				}
				mounts.forEach((mount) => {
					if (!mount.type.syncfs) return done(null);
					mount.type.syncfs(mount, populate, done);
				});
			},
			mount(type, opts, mountpoint) {
				if (typeof type == "string") throw type;
				var root = mountpoint === "/";
				var pseudo = !mountpoint;
				var node;
				if (root && FS.root) throw new FS.ErrnoError(10);
				else if (!root && !pseudo) {
					var lookup = FS.lookupPath(mountpoint, { follow_mount: false });
					mountpoint = lookup.path;
					node = lookup.node;
					if (FS.isMountpoint(node)) throw new FS.ErrnoError(10);
					if (!FS.isDir(node.mode)) throw new FS.ErrnoError(54);
				}
				var mount = {
					type,
					opts,
					mountpoint,
					mounts: []
				};
				var mountRoot = type.mount(mount);
				mountRoot.mount = mount;
				mount.root = mountRoot;
				if (root) FS.root = mountRoot;
				else if (node) {
					node.mounted = mount;
					if (node.mount) node.mount.mounts.push(mount);
				}
				return mountRoot;
			},
			unmount(mountpoint) {
				var lookup = FS.lookupPath(mountpoint, { follow_mount: false });
				if (!FS.isMountpoint(lookup.node)) throw new FS.ErrnoError(28);
				var node = lookup.node;
				var mount = node.mounted;
				var mounts = FS.getMounts(mount);
				Object.keys(FS.nameTable).forEach((hash) => {
					var current = FS.nameTable[hash];
					while (current) {
						var next = current.name_next;
						if (mounts.includes(current.mount)) FS.destroyNode(current);
						current = next;
					}
				});
				node.mounted = null;
				var idx = node.mount.mounts.indexOf(mount);
				assert(idx !== -1);
				node.mount.mounts.splice(idx, 1);
			},
			lookup(parent, name) {
				return parent.node_ops.lookup(parent, name);
			},
			mknod(path, mode, dev) {
				var parent = FS.lookupPath(path, { parent: true }).node;
				var name = PATH.basename(path);
				if (!name || name === "." || name === "..") throw new FS.ErrnoError(28);
				var errCode = FS.mayCreate(parent, name);
				if (errCode) throw new FS.ErrnoError(errCode);
				if (!parent.node_ops.mknod) throw new FS.ErrnoError(63);
				return parent.node_ops.mknod(parent, name, mode, dev);
			},
			create(path, mode) {
				mode = mode !== void 0 ? mode : 438;
				mode &= 4095;
				mode |= 32768;
				return FS.mknod(path, mode, 0);
			},
			mkdir(path, mode) {
				mode = mode !== void 0 ? mode : 511;
				mode &= 1023;
				mode |= 16384;
				return FS.mknod(path, mode, 0);
			},
			mkdirTree(path, mode) {
				var dirs = path.split("/");
				var d = "";
				for (var i = 0; i < dirs.length; ++i) {
					if (!dirs[i]) continue;
					d += "/" + dirs[i];
					try {
						FS.mkdir(d, mode);
					} catch (e) {
						if (e.errno != 20) throw e;
					}
				}
			},
			mkdev(path, mode, dev) {
				if (typeof dev == "undefined") {
					dev = mode;
					mode = 438;
				}
				mode |= 8192;
				return FS.mknod(path, mode, dev);
			},
			symlink(oldpath, newpath) {
				if (!PATH_FS.resolve(oldpath)) throw new FS.ErrnoError(44);
				var parent = FS.lookupPath(newpath, { parent: true }).node;
				if (!parent) throw new FS.ErrnoError(44);
				var newname = PATH.basename(newpath);
				var errCode = FS.mayCreate(parent, newname);
				if (errCode) throw new FS.ErrnoError(errCode);
				if (!parent.node_ops.symlink) throw new FS.ErrnoError(63);
				return parent.node_ops.symlink(parent, newname, oldpath);
			},
			rename(old_path, new_path) {
				var old_dirname = PATH.dirname(old_path);
				var new_dirname = PATH.dirname(new_path);
				var old_name = PATH.basename(old_path);
				var new_name = PATH.basename(new_path);
				var lookup = FS.lookupPath(old_path, { parent: true }), old_dir = lookup.node, new_dir;
				lookup = FS.lookupPath(new_path, { parent: true });
				new_dir = lookup.node;
				if (!old_dir || !new_dir) throw new FS.ErrnoError(44);
				if (old_dir.mount !== new_dir.mount) throw new FS.ErrnoError(75);
				var old_node = FS.lookupNode(old_dir, old_name);
				var relative = PATH_FS.relative(old_path, new_dirname);
				if (relative.charAt(0) !== ".") throw new FS.ErrnoError(28);
				relative = PATH_FS.relative(new_path, old_dirname);
				if (relative.charAt(0) !== ".") throw new FS.ErrnoError(55);
				var new_node;
				try {
					new_node = FS.lookupNode(new_dir, new_name);
				} catch (e) {}
				if (old_node === new_node) return;
				var isdir = FS.isDir(old_node.mode);
				var errCode = FS.mayDelete(old_dir, old_name, isdir);
				if (errCode) throw new FS.ErrnoError(errCode);
				errCode = new_node ? FS.mayDelete(new_dir, new_name, isdir) : FS.mayCreate(new_dir, new_name);
				if (errCode) throw new FS.ErrnoError(errCode);
				if (!old_dir.node_ops.rename) throw new FS.ErrnoError(63);
				if (FS.isMountpoint(old_node) || new_node && FS.isMountpoint(new_node)) throw new FS.ErrnoError(10);
				if (new_dir !== old_dir) {
					errCode = FS.nodePermissions(old_dir, "w");
					if (errCode) throw new FS.ErrnoError(errCode);
				}
				FS.hashRemoveNode(old_node);
				try {
					old_dir.node_ops.rename(old_node, new_dir, new_name);
					old_node.parent = new_dir;
				} catch (e) {
					throw e;
				} finally {
					FS.hashAddNode(old_node);
				}
			},
			rmdir(path) {
				var parent = FS.lookupPath(path, { parent: true }).node;
				var name = PATH.basename(path);
				var node = FS.lookupNode(parent, name);
				var errCode = FS.mayDelete(parent, name, true);
				if (errCode) throw new FS.ErrnoError(errCode);
				if (!parent.node_ops.rmdir) throw new FS.ErrnoError(63);
				if (FS.isMountpoint(node)) throw new FS.ErrnoError(10);
				parent.node_ops.rmdir(parent, name);
				FS.destroyNode(node);
			},
			readdir(path) {
				var node = FS.lookupPath(path, { follow: true }).node;
				if (!node.node_ops.readdir) throw new FS.ErrnoError(54);
				return node.node_ops.readdir(node);
			},
			unlink(path) {
				var parent = FS.lookupPath(path, { parent: true }).node;
				if (!parent) throw new FS.ErrnoError(44);
				var name = PATH.basename(path);
				var node = FS.lookupNode(parent, name);
				var errCode = FS.mayDelete(parent, name, false);
				if (errCode) throw new FS.ErrnoError(errCode);
				if (!parent.node_ops.unlink) throw new FS.ErrnoError(63);
				if (FS.isMountpoint(node)) throw new FS.ErrnoError(10);
				parent.node_ops.unlink(parent, name);
				FS.destroyNode(node);
			},
			readlink(path) {
				var link = FS.lookupPath(path).node;
				if (!link) throw new FS.ErrnoError(44);
				if (!link.node_ops.readlink) throw new FS.ErrnoError(28);
				return PATH_FS.resolve(FS.getPath(link.parent), link.node_ops.readlink(link));
			},
			stat(path, dontFollow) {
				var node = FS.lookupPath(path, { follow: !dontFollow }).node;
				if (!node) throw new FS.ErrnoError(44);
				if (!node.node_ops.getattr) throw new FS.ErrnoError(63);
				return node.node_ops.getattr(node);
			},
			lstat(path) {
				return FS.stat(path, true);
			},
			chmod(path, mode, dontFollow) {
				var node;
				if (typeof path == "string") node = FS.lookupPath(path, { follow: !dontFollow }).node;
				else node = path;
				if (!node.node_ops.setattr) throw new FS.ErrnoError(63);
				node.node_ops.setattr(node, {
					mode: mode & 4095 | node.mode & -4096,
					timestamp: Date.now()
				});
			},
			lchmod(path, mode) {
				FS.chmod(path, mode, true);
			},
			fchmod(fd, mode) {
				var stream = FS.getStreamChecked(fd);
				FS.chmod(stream.node, mode);
			},
			chown(path, uid, gid, dontFollow) {
				var node;
				if (typeof path == "string") node = FS.lookupPath(path, { follow: !dontFollow }).node;
				else node = path;
				if (!node.node_ops.setattr) throw new FS.ErrnoError(63);
				node.node_ops.setattr(node, { timestamp: Date.now() });
			},
			lchown(path, uid, gid) {
				FS.chown(path, uid, gid, true);
			},
			fchown(fd, uid, gid) {
				var stream = FS.getStreamChecked(fd);
				FS.chown(stream.node, uid, gid);
			},
			truncate(path, len) {
				if (len < 0) throw new FS.ErrnoError(28);
				var node;
				if (typeof path == "string") node = FS.lookupPath(path, { follow: true }).node;
				else node = path;
				if (!node.node_ops.setattr) throw new FS.ErrnoError(63);
				if (FS.isDir(node.mode)) throw new FS.ErrnoError(31);
				if (!FS.isFile(node.mode)) throw new FS.ErrnoError(28);
				var errCode = FS.nodePermissions(node, "w");
				if (errCode) throw new FS.ErrnoError(errCode);
				node.node_ops.setattr(node, {
					size: len,
					timestamp: Date.now()
				});
			},
			ftruncate(fd, len) {
				var stream = FS.getStreamChecked(fd);
				if ((stream.flags & 2097155) === 0) throw new FS.ErrnoError(28);
				FS.truncate(stream.node, len);
			},
			utime(path, atime, mtime) {
				var node = FS.lookupPath(path, { follow: true }).node;
				node.node_ops.setattr(node, { timestamp: Math.max(atime, mtime) });
			},
			open(path, flags, mode) {
				if (path === "") throw new FS.ErrnoError(44);
				flags = typeof flags == "string" ? FS_modeStringToFlags(flags) : flags;
				if (flags & 64) {
					mode = typeof mode == "undefined" ? 438 : mode;
					mode = mode & 4095 | 32768;
				} else mode = 0;
				var node;
				if (typeof path == "object") node = path;
				else {
					path = PATH.normalize(path);
					try {
						node = FS.lookupPath(path, { follow: !(flags & 131072) }).node;
					} catch (e) {}
				}
				var created = false;
				if (flags & 64) {
					if (node) {
						if (flags & 128) throw new FS.ErrnoError(20);
					} else {
						node = FS.mknod(path, mode, 0);
						created = true;
					}
				}
				if (!node) throw new FS.ErrnoError(44);
				if (FS.isChrdev(node.mode)) flags &= -513;
				if (flags & 65536 && !FS.isDir(node.mode)) throw new FS.ErrnoError(54);
				if (!created) {
					var errCode = FS.mayOpen(node, flags);
					if (errCode) throw new FS.ErrnoError(errCode);
				}
				if (flags & 512 && !created) FS.truncate(node, 0);
				flags &= -131713;
				var stream = FS.createStream({
					node,
					path: FS.getPath(node),
					flags,
					seekable: true,
					position: 0,
					stream_ops: node.stream_ops,
					ungotten: [],
					error: false
				});
				if (stream.stream_ops.open) stream.stream_ops.open(stream);
				if (Module["logReadFiles"] && !(flags & 1)) {
					if (!(path in FS.readFiles)) FS.readFiles[path] = 1;
				}
				return stream;
			},
			close(stream) {
				if (FS.isClosed(stream)) throw new FS.ErrnoError(8);
				if (stream.getdents) stream.getdents = null;
				try {
					if (stream.stream_ops.close) stream.stream_ops.close(stream);
				} catch (e) {
					throw e;
				} finally {
					FS.closeStream(stream.fd);
				}
				stream.fd = null;
			},
			isClosed(stream) {
				return stream.fd === null;
			},
			llseek(stream, offset, whence) {
				if (FS.isClosed(stream)) throw new FS.ErrnoError(8);
				if (!stream.seekable || !stream.stream_ops.llseek) throw new FS.ErrnoError(70);
				if (whence != 0 && whence != 1 && whence != 2) throw new FS.ErrnoError(28);
				stream.position = stream.stream_ops.llseek(stream, offset, whence);
				stream.ungotten = [];
				return stream.position;
			},
			read(stream, buffer, offset, length, position) {
				assert(offset >= 0);
				if (length < 0 || position < 0) throw new FS.ErrnoError(28);
				if (FS.isClosed(stream)) throw new FS.ErrnoError(8);
				if ((stream.flags & 2097155) === 1) throw new FS.ErrnoError(8);
				if (FS.isDir(stream.node.mode)) throw new FS.ErrnoError(31);
				if (!stream.stream_ops.read) throw new FS.ErrnoError(28);
				var seeking = typeof position != "undefined";
				if (!seeking) position = stream.position;
				else if (!stream.seekable) throw new FS.ErrnoError(70);
				var bytesRead = stream.stream_ops.read(stream, buffer, offset, length, position);
				if (!seeking) stream.position += bytesRead;
				return bytesRead;
			},
			write(stream, buffer, offset, length, position, canOwn) {
				assert(offset >= 0);
				if (length < 0 || position < 0) throw new FS.ErrnoError(28);
				if (FS.isClosed(stream)) throw new FS.ErrnoError(8);
				if ((stream.flags & 2097155) === 0) throw new FS.ErrnoError(8);
				if (FS.isDir(stream.node.mode)) throw new FS.ErrnoError(31);
				if (!stream.stream_ops.write) throw new FS.ErrnoError(28);
				if (stream.seekable && stream.flags & 1024) FS.llseek(stream, 0, 2);
				var seeking = typeof position != "undefined";
				if (!seeking) position = stream.position;
				else if (!stream.seekable) throw new FS.ErrnoError(70);
				var bytesWritten = stream.stream_ops.write(stream, buffer, offset, length, position, canOwn);
				if (!seeking) stream.position += bytesWritten;
				return bytesWritten;
			},
			allocate(stream, offset, length) {
				if (FS.isClosed(stream)) throw new FS.ErrnoError(8);
				if (offset < 0 || length <= 0) throw new FS.ErrnoError(28);
				if ((stream.flags & 2097155) === 0) throw new FS.ErrnoError(8);
				if (!FS.isFile(stream.node.mode) && !FS.isDir(stream.node.mode)) throw new FS.ErrnoError(43);
				if (!stream.stream_ops.allocate) throw new FS.ErrnoError(138);
				stream.stream_ops.allocate(stream, offset, length);
			},
			mmap(stream, length, position, prot, flags) {
				if ((prot & 2) !== 0 && (flags & 2) === 0 && (stream.flags & 2097155) !== 2) throw new FS.ErrnoError(2);
				if ((stream.flags & 2097155) === 1) throw new FS.ErrnoError(2);
				if (!stream.stream_ops.mmap) throw new FS.ErrnoError(43);
				if (!length) throw new FS.ErrnoError(28);
				return stream.stream_ops.mmap(stream, length, position, prot, flags);
			},
			msync(stream, buffer, offset, length, mmapFlags) {
				assert(offset >= 0);
				if (!stream.stream_ops.msync) return 0;
				return stream.stream_ops.msync(stream, buffer, offset, length, mmapFlags);
			},
			ioctl(stream, cmd, arg) {
				if (!stream.stream_ops.ioctl) throw new FS.ErrnoError(59);
				return stream.stream_ops.ioctl(stream, cmd, arg);
			},
			readFile(path, opts = {}) {
				opts.flags = opts.flags || 0;
				opts.encoding = opts.encoding || "binary";
				if (opts.encoding !== "utf8" && opts.encoding !== "binary") throw new Error(`Invalid encoding type "${opts.encoding}"`);
				var ret;
				var stream = FS.open(path, opts.flags);
				var length = FS.stat(path).size;
				var buf = new Uint8Array(length);
				FS.read(stream, buf, 0, length, 0);
				if (opts.encoding === "utf8") ret = UTF8ArrayToString(buf);
				else if (opts.encoding === "binary") ret = buf;
				FS.close(stream);
				return ret;
			},
			writeFile(path, data, opts = {}) {
				opts.flags = opts.flags || 577;
				var stream = FS.open(path, opts.flags, opts.mode);
				if (typeof data == "string") {
					var buf = new Uint8Array(lengthBytesUTF8(data) + 1);
					var actualNumBytes = stringToUTF8Array(data, buf, 0, buf.length);
					FS.write(stream, buf, 0, actualNumBytes, void 0, opts.canOwn);
				} else if (ArrayBuffer.isView(data)) FS.write(stream, data, 0, data.byteLength, void 0, opts.canOwn);
				else throw new Error("Unsupported data type");
				FS.close(stream);
			},
			cwd: () => FS.currentPath,
			chdir(path) {
				var lookup = FS.lookupPath(path, { follow: true });
				if (lookup.node === null) throw new FS.ErrnoError(44);
				if (!FS.isDir(lookup.node.mode)) throw new FS.ErrnoError(54);
				var errCode = FS.nodePermissions(lookup.node, "x");
				if (errCode) throw new FS.ErrnoError(errCode);
				FS.currentPath = lookup.path;
			},
			createDefaultDirectories() {
				FS.mkdir("/tmp");
				FS.mkdir("/home");
				FS.mkdir("/home/web_user");
			},
			createDefaultDevices() {
				FS.mkdir("/dev");
				FS.registerDevice(FS.makedev(1, 3), {
					read: () => 0,
					write: (stream, buffer, offset, length, pos) => length
				});
				FS.mkdev("/dev/null", FS.makedev(1, 3));
				TTY.register(FS.makedev(5, 0), TTY.default_tty_ops);
				TTY.register(FS.makedev(6, 0), TTY.default_tty1_ops);
				FS.mkdev("/dev/tty", FS.makedev(5, 0));
				FS.mkdev("/dev/tty1", FS.makedev(6, 0));
				var randomBuffer = /* @__PURE__ */ new Uint8Array(1024), randomLeft = 0;
				var randomByte = () => {
					if (randomLeft === 0) randomLeft = randomFill(randomBuffer).byteLength;
					return randomBuffer[--randomLeft];
				};
				FS.createDevice("/dev", "random", randomByte);
				FS.createDevice("/dev", "urandom", randomByte);
				FS.mkdir("/dev/shm");
				FS.mkdir("/dev/shm/tmp");
			},
			createSpecialDirectories() {
				FS.mkdir("/proc");
				var proc_self = FS.mkdir("/proc/self");
				FS.mkdir("/proc/self/fd");
				FS.mount({ mount() {
					var node = FS.createNode(proc_self, "fd", 16895, 73);
					node.node_ops = { lookup(parent, name) {
						var fd = +name;
						var stream = FS.getStreamChecked(fd);
						var ret = {
							parent: null,
							mount: { mountpoint: "fake" },
							node_ops: { readlink: () => stream.path }
						};
						ret.parent = ret;
						return ret;
					} };
					return node;
				} }, {}, "/proc/self/fd");
			},
			createStandardStreams(input, output, error) {
				if (input) FS.createDevice("/dev", "stdin", input);
				else FS.symlink("/dev/tty", "/dev/stdin");
				if (output) FS.createDevice("/dev", "stdout", null, output);
				else FS.symlink("/dev/tty", "/dev/stdout");
				if (error) FS.createDevice("/dev", "stderr", null, error);
				else FS.symlink("/dev/tty1", "/dev/stderr");
				var stdin = FS.open("/dev/stdin", 0);
				var stdout = FS.open("/dev/stdout", 1);
				var stderr = FS.open("/dev/stderr", 1);
				assert(stdin.fd === 0, `invalid handle for stdin (${stdin.fd})`);
				assert(stdout.fd === 1, `invalid handle for stdout (${stdout.fd})`);
				assert(stderr.fd === 2, `invalid handle for stderr (${stderr.fd})`);
			},
			staticInit() {
				[44].forEach((code) => {
					FS.genericErrors[code] = new FS.ErrnoError(code);
					FS.genericErrors[code].stack = "<generic error, no stack>";
				});
				FS.nameTable = new Array(4096);
				FS.mount(MEMFS, {}, "/");
				FS.createDefaultDirectories();
				FS.createDefaultDevices();
				FS.createSpecialDirectories();
				FS.filesystems = { "MEMFS": MEMFS };
			},
			init(input, output, error) {
				assert(!FS.initialized, "FS.init was previously called. If you want to initialize later with custom parameters, remove any earlier calls (note that one is automatically added to the generated code)");
				FS.initialized = true;
				input ??= Module["stdin"];
				output ??= Module["stdout"];
				error ??= Module["stderr"];
				FS.createStandardStreams(input, output, error);
			},
			quit() {
				FS.initialized = false;
				_fflush(0);
				for (var i = 0; i < FS.streams.length; i++) {
					var stream = FS.streams[i];
					if (!stream) continue;
					FS.close(stream);
				}
			},
			findObject(path, dontResolveLastLink) {
				var ret = FS.analyzePath(path, dontResolveLastLink);
				if (!ret.exists) return null;
				return ret.object;
			},
			analyzePath(path, dontResolveLastLink) {
				try {
					var lookup = FS.lookupPath(path, { follow: !dontResolveLastLink });
					path = lookup.path;
				} catch (e) {}
				var ret = {
					isRoot: false,
					exists: false,
					error: 0,
					name: null,
					path: null,
					object: null,
					parentExists: false,
					parentPath: null,
					parentObject: null
				};
				try {
					var lookup = FS.lookupPath(path, { parent: true });
					ret.parentExists = true;
					ret.parentPath = lookup.path;
					ret.parentObject = lookup.node;
					ret.name = PATH.basename(path);
					lookup = FS.lookupPath(path, { follow: !dontResolveLastLink });
					ret.exists = true;
					ret.path = lookup.path;
					ret.object = lookup.node;
					ret.name = lookup.node.name;
					ret.isRoot = lookup.path === "/";
				} catch (e) {
					ret.error = e.errno;
				}
				return ret;
			},
			createPath(parent, path, canRead, canWrite) {
				parent = typeof parent == "string" ? parent : FS.getPath(parent);
				var parts = path.split("/").reverse();
				while (parts.length) {
					var part = parts.pop();
					if (!part) continue;
					var current = PATH.join2(parent, part);
					try {
						FS.mkdir(current);
					} catch (e) {}
					parent = current;
				}
				return current;
			},
			createFile(parent, name, properties, canRead, canWrite) {
				var path = PATH.join2(typeof parent == "string" ? parent : FS.getPath(parent), name);
				var mode = FS_getMode(canRead, canWrite);
				return FS.create(path, mode);
			},
			createDataFile(parent, name, data, canRead, canWrite, canOwn) {
				var path = name;
				if (parent) {
					parent = typeof parent == "string" ? parent : FS.getPath(parent);
					path = name ? PATH.join2(parent, name) : parent;
				}
				var mode = FS_getMode(canRead, canWrite);
				var node = FS.create(path, mode);
				if (data) {
					if (typeof data == "string") {
						var arr = new Array(data.length);
						for (var i = 0, len = data.length; i < len; ++i) arr[i] = data.charCodeAt(i);
						data = arr;
					}
					FS.chmod(node, mode | 146);
					var stream = FS.open(node, 577);
					FS.write(stream, data, 0, data.length, 0, canOwn);
					FS.close(stream);
					FS.chmod(node, mode);
				}
			},
			createDevice(parent, name, input, output) {
				var path = PATH.join2(typeof parent == "string" ? parent : FS.getPath(parent), name);
				var mode = FS_getMode(!!input, !!output);
				FS.createDevice.major ??= 64;
				var dev = FS.makedev(FS.createDevice.major++, 0);
				FS.registerDevice(dev, {
					open(stream) {
						stream.seekable = false;
					},
					close(stream) {
						if (output?.buffer?.length) output(10);
					},
					read(stream, buffer, offset, length, pos) {
						var bytesRead = 0;
						for (var i = 0; i < length; i++) {
							var result;
							try {
								result = input();
							} catch (e) {
								throw new FS.ErrnoError(29);
							}
							if (result === void 0 && bytesRead === 0) throw new FS.ErrnoError(6);
							if (result === null || result === void 0) break;
							bytesRead++;
							buffer[offset + i] = result;
						}
						if (bytesRead) stream.node.timestamp = Date.now();
						return bytesRead;
					},
					write(stream, buffer, offset, length, pos) {
						for (var i = 0; i < length; i++) try {
							output(buffer[offset + i]);
						} catch (e) {
							throw new FS.ErrnoError(29);
						}
						if (length) stream.node.timestamp = Date.now();
						return i;
					}
				});
				return FS.mkdev(path, mode, dev);
			},
			forceLoadFile(obj) {
				if (obj.isDevice || obj.isFolder || obj.link || obj.contents) return true;
				if (typeof XMLHttpRequest != "undefined") throw new Error("Lazy loading should have been performed (contents set) in createLazyFile, but it was not. Lazy loading only works in web workers. Use --embed-file or --preload-file in emcc on the main thread.");
				else try {
					obj.contents = readBinary(obj.url);
					obj.usedBytes = obj.contents.length;
				} catch (e) {
					throw new FS.ErrnoError(29);
				}
			},
			createLazyFile(parent, name, url, canRead, canWrite) {
				class LazyUint8Array {
					constructor() {
						this.lengthKnown = false;
						this.chunks = [];
					}
					get(idx) {
						if (idx > this.length - 1 || idx < 0) return;
						var chunkOffset = idx % this.chunkSize;
						var chunkNum = idx / this.chunkSize | 0;
						return this.getter(chunkNum)[chunkOffset];
					}
					setDataGetter(getter) {
						this.getter = getter;
					}
					cacheLength() {
						var xhr = new XMLHttpRequest();
						xhr.open("HEAD", url, false);
						xhr.send(null);
						if (!(xhr.status >= 200 && xhr.status < 300 || xhr.status === 304)) throw new Error("Couldn't load " + url + ". Status: " + xhr.status);
						var datalength = Number(xhr.getResponseHeader("Content-length"));
						var header;
						var hasByteServing = (header = xhr.getResponseHeader("Accept-Ranges")) && header === "bytes";
						var usesGzip = (header = xhr.getResponseHeader("Content-Encoding")) && header === "gzip";
						var chunkSize = 1048576;
						if (!hasByteServing) chunkSize = datalength;
						var doXHR = (from, to) => {
							if (from > to) throw new Error("invalid range (" + from + ", " + to + ") or no bytes requested!");
							if (to > datalength - 1) throw new Error("only " + datalength + " bytes available! programmer error!");
							var xhr = new XMLHttpRequest();
							xhr.open("GET", url, false);
							if (datalength !== chunkSize) xhr.setRequestHeader("Range", "bytes=" + from + "-" + to);
							xhr.responseType = "arraybuffer";
							if (xhr.overrideMimeType) xhr.overrideMimeType("text/plain; charset=x-user-defined");
							xhr.send(null);
							if (!(xhr.status >= 200 && xhr.status < 300 || xhr.status === 304)) throw new Error("Couldn't load " + url + ". Status: " + xhr.status);
							if (xhr.response !== void 0) return new Uint8Array(
								xhr.response || []
								/** @type{Array<number>} */
							);
							return intArrayFromString(xhr.responseText || "");
						};
						var lazyArray = this;
						lazyArray.setDataGetter((chunkNum) => {
							var start = chunkNum * chunkSize;
							var end = (chunkNum + 1) * chunkSize - 1;
							end = Math.min(end, datalength - 1);
							if (typeof lazyArray.chunks[chunkNum] == "undefined") lazyArray.chunks[chunkNum] = doXHR(start, end);
							if (typeof lazyArray.chunks[chunkNum] == "undefined") throw new Error("doXHR failed!");
							return lazyArray.chunks[chunkNum];
						});
						if (usesGzip || !datalength) {
							chunkSize = datalength = 1;
							datalength = this.getter(0).length;
							chunkSize = datalength;
							out("LazyFiles on gzip forces download of the whole file when length is accessed");
						}
						this._length = datalength;
						this._chunkSize = chunkSize;
						this.lengthKnown = true;
					}
					get length() {
						if (!this.lengthKnown) this.cacheLength();
						return this._length;
					}
					get chunkSize() {
						if (!this.lengthKnown) this.cacheLength();
						return this._chunkSize;
					}
				}
				if (typeof XMLHttpRequest != "undefined") {
					if (!ENVIRONMENT_IS_WORKER) throw "Cannot do synchronous binary XHRs outside webworkers in modern browsers. Use --embed-file or --preload-file in emcc";
					var properties = {
						isDevice: false,
						contents: new LazyUint8Array()
					};
				} else var properties = {
					isDevice: false,
					url
				};
				var node = FS.createFile(parent, name, properties, canRead, canWrite);
				if (properties.contents) node.contents = properties.contents;
				else if (properties.url) {
					node.contents = null;
					node.url = properties.url;
				}
				Object.defineProperties(node, { usedBytes: { get: function() {
					return this.contents.length;
				} } });
				var stream_ops = {};
				Object.keys(node.stream_ops).forEach((key) => {
					var fn = node.stream_ops[key];
					stream_ops[key] = (...args) => {
						FS.forceLoadFile(node);
						return fn(...args);
					};
				});
				function writeChunks(stream, buffer, offset, length, position) {
					var contents = stream.node.contents;
					if (position >= contents.length) return 0;
					var size = Math.min(contents.length - position, length);
					assert(size >= 0);
					if (contents.slice) for (var i = 0; i < size; i++) buffer[offset + i] = contents[position + i];
					else for (var i = 0; i < size; i++) buffer[offset + i] = contents.get(position + i);
					return size;
				}
				stream_ops.read = (stream, buffer, offset, length, position) => {
					FS.forceLoadFile(node);
					return writeChunks(stream, buffer, offset, length, position);
				};
				stream_ops.mmap = (stream, length, position, prot, flags) => {
					FS.forceLoadFile(node);
					var ptr = mmapAlloc(length);
					if (!ptr) throw new FS.ErrnoError(48);
					writeChunks(stream, HEAP8, ptr, length, position);
					return {
						ptr,
						allocated: true
					};
				};
				node.stream_ops = stream_ops;
				return node;
			},
			absolutePath() {
				abort("FS.absolutePath has been removed; use PATH_FS.resolve instead");
			},
			createFolder() {
				abort("FS.createFolder has been removed; use FS.mkdir instead");
			},
			createLink() {
				abort("FS.createLink has been removed; use FS.symlink instead");
			},
			joinPath() {
				abort("FS.joinPath has been removed; use PATH.join instead");
			},
			mmapAlloc() {
				abort("FS.mmapAlloc has been replaced by the top level function mmapAlloc");
			},
			standardizePath() {
				abort("FS.standardizePath has been removed; use PATH.normalize instead");
			}
		};
		var SYSCALLS = {
			DEFAULT_POLLMASK: 5,
			calculateAt(dirfd, path, allowEmpty) {
				if (PATH.isAbs(path)) return path;
				var dir;
				if (dirfd === -100) dir = FS.cwd();
				else dir = SYSCALLS.getStreamFromFD(dirfd).path;
				if (path.length == 0) {
					if (!allowEmpty) throw new FS.ErrnoError(44);
					return dir;
				}
				return PATH.join2(dir, path);
			},
			doStat(func, path, buf) {
				var stat = func(path);
				HEAP32[buf >> 2] = stat.dev;
				HEAP32[buf + 4 >> 2] = stat.mode;
				HEAPU32[buf + 8 >> 2] = stat.nlink;
				HEAP32[buf + 12 >> 2] = stat.uid;
				HEAP32[buf + 16 >> 2] = stat.gid;
				HEAP32[buf + 20 >> 2] = stat.rdev;
				tempI64 = [stat.size >>> 0, (tempDouble = stat.size, +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[buf + 24 >> 2] = tempI64[0], HEAP32[buf + 28 >> 2] = tempI64[1];
				HEAP32[buf + 32 >> 2] = 4096;
				HEAP32[buf + 36 >> 2] = stat.blocks;
				var atime = stat.atime.getTime();
				var mtime = stat.mtime.getTime();
				var ctime = stat.ctime.getTime();
				tempI64 = [Math.floor(atime / 1e3) >>> 0, (tempDouble = Math.floor(atime / 1e3), +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[buf + 40 >> 2] = tempI64[0], HEAP32[buf + 44 >> 2] = tempI64[1];
				HEAPU32[buf + 48 >> 2] = atime % 1e3 * 1e3 * 1e3;
				tempI64 = [Math.floor(mtime / 1e3) >>> 0, (tempDouble = Math.floor(mtime / 1e3), +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[buf + 56 >> 2] = tempI64[0], HEAP32[buf + 60 >> 2] = tempI64[1];
				HEAPU32[buf + 64 >> 2] = mtime % 1e3 * 1e3 * 1e3;
				tempI64 = [Math.floor(ctime / 1e3) >>> 0, (tempDouble = Math.floor(ctime / 1e3), +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[buf + 72 >> 2] = tempI64[0], HEAP32[buf + 76 >> 2] = tempI64[1];
				HEAPU32[buf + 80 >> 2] = ctime % 1e3 * 1e3 * 1e3;
				tempI64 = [stat.ino >>> 0, (tempDouble = stat.ino, +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[buf + 88 >> 2] = tempI64[0], HEAP32[buf + 92 >> 2] = tempI64[1];
				return 0;
			},
			doMsync(addr, stream, len, flags, offset) {
				if (!FS.isFile(stream.node.mode)) throw new FS.ErrnoError(43);
				if (flags & 2) return 0;
				var buffer = HEAPU8.slice(addr, addr + len);
				FS.msync(stream, buffer, offset, len, flags);
			},
			getStreamFromFD(fd) {
				return FS.getStreamChecked(fd);
			},
			varargs: void 0,
			getStr(ptr) {
				return UTF8ToString(ptr);
			}
		};
		function ___syscall_fcntl64(fd, cmd, varargs) {
			SYSCALLS.varargs = varargs;
			try {
				var stream = SYSCALLS.getStreamFromFD(fd);
				switch (cmd) {
					case 0:
						var arg = syscallGetVarargI();
						if (arg < 0) return -28;
						while (FS.streams[arg]) arg++;
						return FS.dupStream(stream, arg).fd;
					case 1:
					case 2: return 0;
					case 3: return stream.flags;
					case 4:
						var arg = syscallGetVarargI();
						stream.flags |= arg;
						return 0;
					case 12:
						var arg = syscallGetVarargP();
						var offset = 0;
						HEAP16[arg + offset >> 1] = 2;
						return 0;
					case 13:
					case 14: return 0;
				}
				return -28;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_fstat64(fd, buf) {
			try {
				var stream = SYSCALLS.getStreamFromFD(fd);
				return SYSCALLS.doStat(FS.stat, stream.path, buf);
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		var convertI32PairToI53Checked = (lo, hi) => {
			assert(lo == lo >>> 0 || lo == (lo | 0));
			assert(hi === (hi | 0));
			return hi + 2097152 >>> 0 < 4194305 - !!lo ? (lo >>> 0) + hi * 4294967296 : NaN;
		};
		function ___syscall_ftruncate64(fd, length_low, length_high) {
			var length = convertI32PairToI53Checked(length_low, length_high);
			try {
				if (isNaN(length)) return 61;
				FS.ftruncate(fd, length);
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		var stringToUTF8 = (str, outPtr, maxBytesToWrite) => {
			assert(typeof maxBytesToWrite == "number", "stringToUTF8(str, outPtr, maxBytesToWrite) is missing the third parameter that specifies the length of the output buffer!");
			return stringToUTF8Array(str, HEAPU8, outPtr, maxBytesToWrite);
		};
		function ___syscall_getdents64(fd, dirp, count) {
			try {
				var stream = SYSCALLS.getStreamFromFD(fd);
				stream.getdents ||= FS.readdir(stream.path);
				var struct_size = 280;
				var pos = 0;
				var off = FS.llseek(stream, 0, 1);
				var idx = Math.floor(off / struct_size);
				while (idx < stream.getdents.length && pos + struct_size <= count) {
					var id;
					var type;
					var name = stream.getdents[idx];
					if (name === ".") {
						id = stream.node.id;
						type = 4;
					} else if (name === "..") {
						id = FS.lookupPath(stream.path, { parent: true }).node.id;
						type = 4;
					} else {
						var child = FS.lookupNode(stream.node, name);
						id = child.id;
						type = FS.isChrdev(child.mode) ? 2 : FS.isDir(child.mode) ? 4 : FS.isLink(child.mode) ? 10 : 8;
					}
					assert(id);
					tempI64 = [id >>> 0, (tempDouble = id, +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[dirp + pos >> 2] = tempI64[0], HEAP32[dirp + pos + 4 >> 2] = tempI64[1];
					tempI64 = [(idx + 1) * struct_size >>> 0, (tempDouble = (idx + 1) * struct_size, +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[dirp + pos + 8 >> 2] = tempI64[0], HEAP32[dirp + pos + 12 >> 2] = tempI64[1];
					HEAP16[dirp + pos + 16 >> 1] = 280;
					HEAP8[dirp + pos + 18] = type;
					stringToUTF8(name, dirp + pos + 19, 256);
					pos += struct_size;
					idx += 1;
				}
				FS.llseek(stream, idx * struct_size, 0);
				return pos;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_ioctl(fd, op, varargs) {
			SYSCALLS.varargs = varargs;
			try {
				var stream = SYSCALLS.getStreamFromFD(fd);
				switch (op) {
					case 21509:
						if (!stream.tty) return -59;
						return 0;
					case 21505:
						if (!stream.tty) return -59;
						if (stream.tty.ops.ioctl_tcgets) {
							var termios = stream.tty.ops.ioctl_tcgets(stream);
							var argp = syscallGetVarargP();
							HEAP32[argp >> 2] = termios.c_iflag || 0;
							HEAP32[argp + 4 >> 2] = termios.c_oflag || 0;
							HEAP32[argp + 8 >> 2] = termios.c_cflag || 0;
							HEAP32[argp + 12 >> 2] = termios.c_lflag || 0;
							for (var i = 0; i < 32; i++) HEAP8[argp + i + 17] = termios.c_cc[i] || 0;
							return 0;
						}
						return 0;
					case 21510:
					case 21511:
					case 21512:
						if (!stream.tty) return -59;
						return 0;
					case 21506:
					case 21507:
					case 21508:
						if (!stream.tty) return -59;
						if (stream.tty.ops.ioctl_tcsets) {
							var argp = syscallGetVarargP();
							var c_iflag = HEAP32[argp >> 2];
							var c_oflag = HEAP32[argp + 4 >> 2];
							var c_cflag = HEAP32[argp + 8 >> 2];
							var c_lflag = HEAP32[argp + 12 >> 2];
							var c_cc = [];
							for (var i = 0; i < 32; i++) c_cc.push(HEAP8[argp + i + 17]);
							return stream.tty.ops.ioctl_tcsets(stream.tty, op, {
								c_iflag,
								c_oflag,
								c_cflag,
								c_lflag,
								c_cc
							});
						}
						return 0;
					case 21519:
						if (!stream.tty) return -59;
						var argp = syscallGetVarargP();
						HEAP32[argp >> 2] = 0;
						return 0;
					case 21520:
						if (!stream.tty) return -59;
						return -28;
					case 21531:
						var argp = syscallGetVarargP();
						return FS.ioctl(stream, op, argp);
					case 21523:
						if (!stream.tty) return -59;
						if (stream.tty.ops.ioctl_tiocgwinsz) {
							var winsize = stream.tty.ops.ioctl_tiocgwinsz(stream.tty);
							var argp = syscallGetVarargP();
							HEAP16[argp >> 1] = winsize[0];
							HEAP16[argp + 2 >> 1] = winsize[1];
						}
						return 0;
					case 21524:
						if (!stream.tty) return -59;
						return 0;
					case 21515:
						if (!stream.tty) return -59;
						return 0;
					default: return -28;
				}
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_lstat64(path, buf) {
			try {
				path = SYSCALLS.getStr(path);
				return SYSCALLS.doStat(FS.lstat, path, buf);
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_newfstatat(dirfd, path, buf, flags) {
			try {
				path = SYSCALLS.getStr(path);
				var nofollow = flags & 256;
				var allowEmpty = flags & 4096;
				flags = flags & -6401;
				assert(!flags, `unknown flags in __syscall_newfstatat: ${flags}`);
				path = SYSCALLS.calculateAt(dirfd, path, allowEmpty);
				return SYSCALLS.doStat(nofollow ? FS.lstat : FS.stat, path, buf);
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_openat(dirfd, path, flags, varargs) {
			SYSCALLS.varargs = varargs;
			try {
				path = SYSCALLS.getStr(path);
				path = SYSCALLS.calculateAt(dirfd, path);
				var mode = varargs ? syscallGetVarargI() : 0;
				return FS.open(path, flags, mode).fd;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_rmdir(path) {
			try {
				path = SYSCALLS.getStr(path);
				FS.rmdir(path);
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_stat64(path, buf) {
			try {
				path = SYSCALLS.getStr(path);
				return SYSCALLS.doStat(FS.stat, path, buf);
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		function ___syscall_unlinkat(dirfd, path, flags) {
			try {
				path = SYSCALLS.getStr(path);
				path = SYSCALLS.calculateAt(dirfd, path);
				if (flags === 0) FS.unlink(path);
				else if (flags === 512) FS.rmdir(path);
				else abort("Invalid flags passed to unlinkat");
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return -e.errno;
			}
		}
		var __abort_js = () => {
			abort("native code called abort()");
		};
		var __emscripten_memcpy_js = (dest, src, num) => HEAPU8.copyWithin(dest, src, src + num);
		var __emscripten_throw_longjmp = () => {
			throw 1e400;
		};
		function __gmtime_js(time_low, time_high, tmPtr) {
			var time = convertI32PairToI53Checked(time_low, time_high);
			var date = /* @__PURE__ */ new Date(time * 1e3);
			HEAP32[tmPtr >> 2] = date.getUTCSeconds();
			HEAP32[tmPtr + 4 >> 2] = date.getUTCMinutes();
			HEAP32[tmPtr + 8 >> 2] = date.getUTCHours();
			HEAP32[tmPtr + 12 >> 2] = date.getUTCDate();
			HEAP32[tmPtr + 16 >> 2] = date.getUTCMonth();
			HEAP32[tmPtr + 20 >> 2] = date.getUTCFullYear() - 1900;
			HEAP32[tmPtr + 24 >> 2] = date.getUTCDay();
			var start = Date.UTC(date.getUTCFullYear(), 0, 1, 0, 0, 0, 0);
			var yday = (date.getTime() - start) / 864e5 | 0;
			HEAP32[tmPtr + 28 >> 2] = yday;
		}
		var isLeapYear = (year) => year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0);
		var MONTH_DAYS_LEAP_CUMULATIVE = [
			0,
			31,
			60,
			91,
			121,
			152,
			182,
			213,
			244,
			274,
			305,
			335
		];
		var MONTH_DAYS_REGULAR_CUMULATIVE = [
			0,
			31,
			59,
			90,
			120,
			151,
			181,
			212,
			243,
			273,
			304,
			334
		];
		var ydayFromDate = (date) => {
			return (isLeapYear(date.getFullYear()) ? MONTH_DAYS_LEAP_CUMULATIVE : MONTH_DAYS_REGULAR_CUMULATIVE)[date.getMonth()] + date.getDate() - 1;
		};
		function __localtime_js(time_low, time_high, tmPtr) {
			var time = convertI32PairToI53Checked(time_low, time_high);
			var date = /* @__PURE__ */ new Date(time * 1e3);
			HEAP32[tmPtr >> 2] = date.getSeconds();
			HEAP32[tmPtr + 4 >> 2] = date.getMinutes();
			HEAP32[tmPtr + 8 >> 2] = date.getHours();
			HEAP32[tmPtr + 12 >> 2] = date.getDate();
			HEAP32[tmPtr + 16 >> 2] = date.getMonth();
			HEAP32[tmPtr + 20 >> 2] = date.getFullYear() - 1900;
			HEAP32[tmPtr + 24 >> 2] = date.getDay();
			var yday = ydayFromDate(date) | 0;
			HEAP32[tmPtr + 28 >> 2] = yday;
			HEAP32[tmPtr + 36 >> 2] = -(date.getTimezoneOffset() * 60);
			var start = new Date(date.getFullYear(), 0, 1);
			var summerOffset = new Date(date.getFullYear(), 6, 1).getTimezoneOffset();
			var winterOffset = start.getTimezoneOffset();
			var dst = (summerOffset != winterOffset && date.getTimezoneOffset() == Math.min(winterOffset, summerOffset)) | 0;
			HEAP32[tmPtr + 32 >> 2] = dst;
		}
		var __tzset_js = (timezone, daylight, std_name, dst_name) => {
			var currentYear = (/* @__PURE__ */ new Date()).getFullYear();
			var winter = new Date(currentYear, 0, 1);
			var summer = new Date(currentYear, 6, 1);
			var winterOffset = winter.getTimezoneOffset();
			var summerOffset = summer.getTimezoneOffset();
			var stdTimezoneOffset = Math.max(winterOffset, summerOffset);
			HEAPU32[timezone >> 2] = stdTimezoneOffset * 60;
			HEAP32[daylight >> 2] = Number(winterOffset != summerOffset);
			var extractZone = (timezoneOffset) => {
				var sign = timezoneOffset >= 0 ? "-" : "+";
				var absOffset = Math.abs(timezoneOffset);
				return `UTC${sign}${String(Math.floor(absOffset / 60)).padStart(2, "0")}${String(absOffset % 60).padStart(2, "0")}`;
			};
			var winterName = extractZone(winterOffset);
			var summerName = extractZone(summerOffset);
			assert(winterName);
			assert(summerName);
			assert(lengthBytesUTF8(winterName) <= 16, `timezone name truncated to fit in TZNAME_MAX (${winterName})`);
			assert(lengthBytesUTF8(summerName) <= 16, `timezone name truncated to fit in TZNAME_MAX (${summerName})`);
			if (summerOffset < winterOffset) {
				stringToUTF8(winterName, std_name, 17);
				stringToUTF8(summerName, dst_name, 17);
			} else {
				stringToUTF8(winterName, dst_name, 17);
				stringToUTF8(summerName, std_name, 17);
			}
		};
		var _emscripten_date_now = () => Date.now();
		var getHeapMax = () => 0x80000000;
		var growMemory = (size) => {
			var b = wasmMemory.buffer;
			var pages = (size - b.byteLength + 65535) / 65536 | 0;
			try {
				wasmMemory.grow(pages);
				updateMemoryViews();
				return 1;
			} catch (e) {
				err(`growMemory: Attempted to grow heap from ${b.byteLength} bytes to ${size} bytes, but got error: ${e}`);
			}
		};
		var _emscripten_resize_heap = (requestedSize) => {
			var oldSize = HEAPU8.length;
			requestedSize >>>= 0;
			assert(requestedSize > oldSize);
			var maxHeapSize = getHeapMax();
			if (requestedSize > maxHeapSize) {
				err(`Cannot enlarge memory, requested ${requestedSize} bytes, but the limit is ${maxHeapSize} bytes!`);
				return false;
			}
			for (var cutDown = 1; cutDown <= 4; cutDown *= 2) {
				var overGrownHeapSize = oldSize * (1 + .2 / cutDown);
				overGrownHeapSize = Math.min(overGrownHeapSize, requestedSize + 0x6000000);
				var newSize = Math.min(maxHeapSize, alignMemory(Math.max(requestedSize, overGrownHeapSize), 65536));
				if (growMemory(newSize)) return true;
			}
			err(`Failed to grow the heap from ${oldSize} bytes to ${newSize} bytes, not enough memory!`);
			return false;
		};
		var ENV = {};
		var getExecutableName = () => {
			return thisProgram || "./this.program";
		};
		var getEnvStrings = () => {
			if (!getEnvStrings.strings) {
				var env = {
					"USER": "web_user",
					"LOGNAME": "web_user",
					"PATH": "/",
					"PWD": "/",
					"HOME": "/home/web_user",
					"LANG": (typeof navigator == "object" && navigator.languages && navigator.languages[0] || "C").replace("-", "_") + ".UTF-8",
					"_": getExecutableName()
				};
				for (var x in ENV) if (ENV[x] === void 0) delete env[x];
				else env[x] = ENV[x];
				var strings = [];
				for (var x in env) strings.push(`${x}=${env[x]}`);
				getEnvStrings.strings = strings;
			}
			return getEnvStrings.strings;
		};
		var stringToAscii = (str, buffer) => {
			for (var i = 0; i < str.length; ++i) {
				assert(str.charCodeAt(i) === (str.charCodeAt(i) & 255));
				HEAP8[buffer++] = str.charCodeAt(i);
			}
			HEAP8[buffer] = 0;
		};
		var _environ_get = (__environ, environ_buf) => {
			var bufSize = 0;
			getEnvStrings().forEach((string, i) => {
				var ptr = environ_buf + bufSize;
				HEAPU32[__environ + i * 4 >> 2] = ptr;
				stringToAscii(string, ptr);
				bufSize += string.length + 1;
			});
			return 0;
		};
		var _environ_sizes_get = (penviron_count, penviron_buf_size) => {
			var strings = getEnvStrings();
			HEAPU32[penviron_count >> 2] = strings.length;
			var bufSize = 0;
			strings.forEach((string) => bufSize += string.length + 1);
			HEAPU32[penviron_buf_size >> 2] = bufSize;
			return 0;
		};
		function _fd_close(fd) {
			try {
				var stream = SYSCALLS.getStreamFromFD(fd);
				FS.close(stream);
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return e.errno;
			}
		}
		/** @param {number=} offset */
		var doReadv = (stream, iov, iovcnt, offset) => {
			var ret = 0;
			for (var i = 0; i < iovcnt; i++) {
				var ptr = HEAPU32[iov >> 2];
				var len = HEAPU32[iov + 4 >> 2];
				iov += 8;
				var curr = FS.read(stream, HEAP8, ptr, len, offset);
				if (curr < 0) return -1;
				ret += curr;
				if (curr < len) break;
			}
			return ret;
		};
		function _fd_read(fd, iov, iovcnt, pnum) {
			try {
				var num = doReadv(SYSCALLS.getStreamFromFD(fd), iov, iovcnt);
				HEAPU32[pnum >> 2] = num;
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return e.errno;
			}
		}
		function _fd_seek(fd, offset_low, offset_high, whence, newOffset) {
			var offset = convertI32PairToI53Checked(offset_low, offset_high);
			try {
				if (isNaN(offset)) return 61;
				var stream = SYSCALLS.getStreamFromFD(fd);
				FS.llseek(stream, offset, whence);
				tempI64 = [stream.position >>> 0, (tempDouble = stream.position, +Math.abs(tempDouble) >= 1 ? tempDouble > 0 ? +Math.floor(tempDouble / 4294967296) >>> 0 : ~~+Math.ceil((tempDouble - +(~~tempDouble >>> 0)) / 4294967296) >>> 0 : 0)], HEAP32[newOffset >> 2] = tempI64[0], HEAP32[newOffset + 4 >> 2] = tempI64[1];
				if (stream.getdents && offset === 0 && whence === 0) stream.getdents = null;
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return e.errno;
			}
		}
		function _fd_sync(fd) {
			try {
				var stream = SYSCALLS.getStreamFromFD(fd);
				if (stream.stream_ops?.fsync) return stream.stream_ops.fsync(stream);
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return e.errno;
			}
		}
		/** @param {number=} offset */
		var doWritev = (stream, iov, iovcnt, offset) => {
			var ret = 0;
			for (var i = 0; i < iovcnt; i++) {
				var ptr = HEAPU32[iov >> 2];
				var len = HEAPU32[iov + 4 >> 2];
				iov += 8;
				var curr = FS.write(stream, HEAP8, ptr, len, offset);
				if (curr < 0) return -1;
				ret += curr;
				if (curr < len) break;
			}
			return ret;
		};
		function _fd_write(fd, iov, iovcnt, pnum) {
			try {
				var num = doWritev(SYSCALLS.getStreamFromFD(fd), iov, iovcnt);
				HEAPU32[pnum >> 2] = num;
				return 0;
			} catch (e) {
				if (typeof FS == "undefined" || !(e.name === "ErrnoError")) throw e;
				return e.errno;
			}
		}
		var wasmTableMirror = [];
		/** @type {WebAssembly.Table} */
		var wasmTable;
		var getWasmTableEntry = (funcPtr) => {
			var func = wasmTableMirror[funcPtr];
			if (!func) {
				if (funcPtr >= wasmTableMirror.length) wasmTableMirror.length = funcPtr + 1;
				wasmTableMirror[funcPtr] = func = wasmTable.get(funcPtr);
			}
			assert(wasmTable.get(funcPtr) == func, "JavaScript-side Wasm function table mirror is out of date!");
			return func;
		};
		var UTF16Decoder = typeof TextDecoder != "undefined" ? new TextDecoder("utf-16le") : void 0;
		var UTF16ToString = (ptr, maxBytesToRead) => {
			assert(ptr % 2 == 0, "Pointer passed to UTF16ToString must be aligned to two bytes!");
			var endPtr = ptr;
			var idx = endPtr >> 1;
			var maxIdx = idx + maxBytesToRead / 2;
			while (!(idx >= maxIdx) && HEAPU16[idx]) ++idx;
			endPtr = idx << 1;
			if (endPtr - ptr > 32 && UTF16Decoder) return UTF16Decoder.decode(HEAPU8.subarray(ptr, endPtr));
			var str = "";
			for (var i = 0; !(i >= maxBytesToRead / 2); ++i) {
				var codeUnit = HEAP16[ptr + i * 2 >> 1];
				if (codeUnit == 0) break;
				str += String.fromCharCode(codeUnit);
			}
			return str;
		};
		var uleb128Encode = (n, target) => {
			assert(n < 16384);
			if (n < 128) target.push(n);
			else target.push(n % 128 | 128, n >> 7);
		};
		var sigToWasmTypes = (sig) => {
			assert(!sig.includes("j"), "i64 not permitted in function signatures when WASM_BIGINT is disabled");
			var typeNames = {
				"i": "i32",
				"j": "i64",
				"f": "f32",
				"d": "f64",
				"e": "externref",
				"p": "i32"
			};
			var type = {
				parameters: [],
				results: sig[0] == "v" ? [] : [typeNames[sig[0]]]
			};
			for (var i = 1; i < sig.length; ++i) {
				assert(sig[i] in typeNames, "invalid signature char: " + sig[i]);
				type.parameters.push(typeNames[sig[i]]);
			}
			return type;
		};
		var generateFuncType = (sig, target) => {
			var sigRet = sig.slice(0, 1);
			var sigParam = sig.slice(1);
			var typeCodes = {
				"i": 127,
				"p": 127,
				"j": 126,
				"f": 125,
				"d": 124,
				"e": 111
			};
			target.push(96);
			uleb128Encode(sigParam.length, target);
			for (var i = 0; i < sigParam.length; ++i) {
				assert(sigParam[i] in typeCodes, "invalid signature char: " + sigParam[i]);
				target.push(typeCodes[sigParam[i]]);
			}
			if (sigRet == "v") target.push(0);
			else target.push(1, typeCodes[sigRet]);
		};
		var convertJsFunctionToWasm = (func, sig) => {
			assert(!sig.includes("j"), "i64 not permitted in function signatures when WASM_BIGINT is disabled");
			if (typeof WebAssembly.Function == "function") return new WebAssembly.Function(sigToWasmTypes(sig), func);
			var typeSectionBody = [1];
			generateFuncType(sig, typeSectionBody);
			var bytes = [
				0,
				97,
				115,
				109,
				1,
				0,
				0,
				0,
				1
			];
			uleb128Encode(typeSectionBody.length, bytes);
			bytes.push(...typeSectionBody);
			bytes.push(2, 7, 1, 1, 101, 1, 102, 0, 0, 7, 5, 1, 1, 102, 0, 0);
			var module = new WebAssembly.Module(new Uint8Array(bytes));
			return new WebAssembly.Instance(module, { "e": { "f": func } }).exports["f"];
		};
		var updateTableMap = (offset, count) => {
			if (functionsInTableMap) for (var i = offset; i < offset + count; i++) {
				var item = getWasmTableEntry(i);
				if (item) functionsInTableMap.set(item, i);
			}
		};
		var functionsInTableMap;
		var getFunctionAddress = (func) => {
			if (!functionsInTableMap) {
				functionsInTableMap = /* @__PURE__ */ new WeakMap();
				updateTableMap(0, wasmTable.length);
			}
			return functionsInTableMap.get(func) || 0;
		};
		var freeTableIndexes = [];
		var getEmptyTableSlot = () => {
			if (freeTableIndexes.length) return freeTableIndexes.pop();
			try {
				wasmTable.grow(1);
			} catch (err) {
				if (!(err instanceof RangeError)) throw err;
				throw "Unable to grow wasm table. Set ALLOW_TABLE_GROWTH.";
			}
			return wasmTable.length - 1;
		};
		var setWasmTableEntry = (idx, func) => {
			wasmTable.set(idx, func);
			wasmTableMirror[idx] = wasmTable.get(idx);
		};
		/** @param {string=} sig */
		var addFunction = (func, sig) => {
			assert(typeof func != "undefined");
			var rtn = getFunctionAddress(func);
			if (rtn) return rtn;
			var ret = getEmptyTableSlot();
			try {
				setWasmTableEntry(ret, func);
			} catch (err) {
				if (!(err instanceof TypeError)) throw err;
				assert(typeof sig != "undefined", "Missing signature argument to addFunction: " + func);
				setWasmTableEntry(ret, convertJsFunctionToWasm(func, sig));
			}
			functionsInTableMap.set(func, ret);
			return ret;
		};
		var getCFunc = (ident) => {
			var func = Module["_" + ident];
			assert(func, "Cannot call unknown function " + ident + ", make sure it is exported");
			return func;
		};
		var writeArrayToMemory = (array, buffer) => {
			assert(array.length >= 0, "writeArrayToMemory array must have a length (should be an array or typed array)");
			HEAP8.set(array, buffer);
		};
		var stackAlloc = (sz) => __emscripten_stack_alloc(sz);
		var stringToUTF8OnStack = (str) => {
			var size = lengthBytesUTF8(str) + 1;
			var ret = stackAlloc(size);
			stringToUTF8(str, ret, size);
			return ret;
		};
		/**
		* @param {string|null=} returnType
		* @param {Array=} argTypes
		* @param {Arguments|Array=} args
		* @param {Object=} opts
		*/
		var ccall = (ident, returnType, argTypes, args, opts) => {
			var toC = {
				"string": (str) => {
					var ret = 0;
					if (str !== null && str !== void 0 && str !== 0) ret = stringToUTF8OnStack(str);
					return ret;
				},
				"array": (arr) => {
					var ret = stackAlloc(arr.length);
					writeArrayToMemory(arr, ret);
					return ret;
				}
			};
			function convertReturnValue(ret) {
				if (returnType === "string") return UTF8ToString(ret);
				if (returnType === "boolean") return Boolean(ret);
				return ret;
			}
			var func = getCFunc(ident);
			var cArgs = [];
			var stack = 0;
			assert(returnType !== "array", "Return type should not be \"array\".");
			if (args) for (var i = 0; i < args.length; i++) {
				var converter = toC[argTypes[i]];
				if (converter) {
					if (stack === 0) stack = stackSave();
					cArgs[i] = converter(args[i]);
				} else cArgs[i] = args[i];
			}
			var ret = func(...cArgs);
			function onDone(ret) {
				if (stack !== 0) stackRestore(stack);
				return convertReturnValue(ret);
			}
			ret = onDone(ret);
			return ret;
		};
		/**
		* @param {string=} returnType
		* @param {Array=} argTypes
		* @param {Object=} opts
		*/
		var cwrap = (ident, returnType, argTypes, opts) => {
			return (...args) => ccall(ident, returnType, argTypes, args);
		};
		var removeFunction = (index) => {
			functionsInTableMap.delete(getWasmTableEntry(index));
			setWasmTableEntry(index, null);
			freeTableIndexes.push(index);
		};
		var stringToUTF16 = (str, outPtr, maxBytesToWrite) => {
			assert(outPtr % 2 == 0, "Pointer passed to stringToUTF16 must be aligned to two bytes!");
			assert(typeof maxBytesToWrite == "number", "stringToUTF16(str, outPtr, maxBytesToWrite) is missing the third parameter that specifies the length of the output buffer!");
			maxBytesToWrite ??= 0x7fffffff;
			if (maxBytesToWrite < 2) return 0;
			maxBytesToWrite -= 2;
			var startPtr = outPtr;
			var numCharsToWrite = maxBytesToWrite < str.length * 2 ? maxBytesToWrite / 2 : str.length;
			for (var i = 0; i < numCharsToWrite; ++i) {
				var codeUnit = str.charCodeAt(i);
				HEAP16[outPtr >> 1] = codeUnit;
				outPtr += 2;
			}
			HEAP16[outPtr >> 1] = 0;
			return outPtr - startPtr;
		};
		FS.createPreloadedFile = FS_createPreloadedFile;
		FS.staticInit();
		function checkIncomingModuleAPI() {
			ignoredModuleProp("fetchSettings");
		}
		var wasmImports = {
			/** @export */
			__assert_fail: ___assert_fail,
			/** @export */
			__syscall_fcntl64: ___syscall_fcntl64,
			/** @export */
			__syscall_fstat64: ___syscall_fstat64,
			/** @export */
			__syscall_ftruncate64: ___syscall_ftruncate64,
			/** @export */
			__syscall_getdents64: ___syscall_getdents64,
			/** @export */
			__syscall_ioctl: ___syscall_ioctl,
			/** @export */
			__syscall_lstat64: ___syscall_lstat64,
			/** @export */
			__syscall_newfstatat: ___syscall_newfstatat,
			/** @export */
			__syscall_openat: ___syscall_openat,
			/** @export */
			__syscall_rmdir: ___syscall_rmdir,
			/** @export */
			__syscall_stat64: ___syscall_stat64,
			/** @export */
			__syscall_unlinkat: ___syscall_unlinkat,
			/** @export */
			_abort_js: __abort_js,
			/** @export */
			_emscripten_memcpy_js: __emscripten_memcpy_js,
			/** @export */
			_emscripten_throw_longjmp: __emscripten_throw_longjmp,
			/** @export */
			_gmtime_js: __gmtime_js,
			/** @export */
			_localtime_js: __localtime_js,
			/** @export */
			_tzset_js: __tzset_js,
			/** @export */
			emscripten_date_now: _emscripten_date_now,
			/** @export */
			emscripten_resize_heap: _emscripten_resize_heap,
			/** @export */
			environ_get: _environ_get,
			/** @export */
			environ_sizes_get: _environ_sizes_get,
			/** @export */
			fd_close: _fd_close,
			/** @export */
			fd_read: _fd_read,
			/** @export */
			fd_seek: _fd_seek,
			/** @export */
			fd_sync: _fd_sync,
			/** @export */
			fd_write: _fd_write,
			/** @export */
			invoke_ii,
			/** @export */
			invoke_iii,
			/** @export */
			invoke_iiii,
			/** @export */
			invoke_iiiii,
			/** @export */
			invoke_v,
			/** @export */
			invoke_vi,
			/** @export */
			invoke_vii,
			/** @export */
			invoke_viii,
			/** @export */
			invoke_viiii,
			/** @export */
			invoke_viiiiiiiii
		};
		var wasmExports = createWasm();
		Module["_PDFiumExt_Init"] = createExportWrapper("PDFiumExt_Init", 0);
		Module["_FPDF_InitLibraryWithConfig"] = createExportWrapper("FPDF_InitLibraryWithConfig", 1);
		Module["_PDFiumExt_OpenFileWriter"] = createExportWrapper("PDFiumExt_OpenFileWriter", 0);
		Module["_PDFiumExt_GetFileWriterSize"] = createExportWrapper("PDFiumExt_GetFileWriterSize", 1);
		Module["_PDFiumExt_GetFileWriterData"] = createExportWrapper("PDFiumExt_GetFileWriterData", 3);
		Module["_PDFiumExt_CloseFileWriter"] = createExportWrapper("PDFiumExt_CloseFileWriter", 1);
		Module["_PDFiumExt_SaveAsCopy"] = createExportWrapper("PDFiumExt_SaveAsCopy", 2);
		Module["_FPDF_SaveAsCopy"] = createExportWrapper("FPDF_SaveAsCopy", 3);
		Module["_PDFiumExt_OpenFormFillInfo"] = createExportWrapper("PDFiumExt_OpenFormFillInfo", 0);
		Module["_PDFiumExt_CloseFormFillInfo"] = createExportWrapper("PDFiumExt_CloseFormFillInfo", 1);
		Module["_PDFiumExt_InitFormFillEnvironment"] = createExportWrapper("PDFiumExt_InitFormFillEnvironment", 2);
		Module["_FPDFDOC_InitFormFillEnvironment"] = createExportWrapper("FPDFDOC_InitFormFillEnvironment", 2);
		Module["_PDFiumExt_ExitFormFillEnvironment"] = createExportWrapper("PDFiumExt_ExitFormFillEnvironment", 1);
		Module["_FPDFDOC_ExitFormFillEnvironment"] = createExportWrapper("FPDFDOC_ExitFormFillEnvironment", 1);
		Module["_EPDFNamedDest_SetDest"] = createExportWrapper("EPDFNamedDest_SetDest", 3);
		Module["_EPDFNamedDest_Remove"] = createExportWrapper("EPDFNamedDest_Remove", 2);
		Module["_EPDFDest_CreateView"] = createExportWrapper("EPDFDest_CreateView", 4);
		Module["_EPDFDest_CreateXYZ"] = createExportWrapper("EPDFDest_CreateXYZ", 7);
		Module["_EPDFDest_CreateRemoteView"] = createExportWrapper("EPDFDest_CreateRemoteView", 5);
		Module["_EPDFDest_CreateRemoteXYZ"] = createExportWrapper("EPDFDest_CreateRemoteXYZ", 8);
		Module["_EPDFAction_CreateGoTo"] = createExportWrapper("EPDFAction_CreateGoTo", 2);
		Module["_EPDFAction_CreateGoToNamed"] = createExportWrapper("EPDFAction_CreateGoToNamed", 2);
		Module["_EPDFAction_CreateLaunch"] = createExportWrapper("EPDFAction_CreateLaunch", 2);
		Module["_EPDFAction_CreateRemoteGoToByName"] = createExportWrapper("EPDFAction_CreateRemoteGoToByName", 3);
		Module["_EPDFAction_CreateRemoteGoToDest"] = createExportWrapper("EPDFAction_CreateRemoteGoToDest", 3);
		Module["_EPDFAction_CreateURI"] = createExportWrapper("EPDFAction_CreateURI", 2);
		Module["_EPDFBookmark_Create"] = createExportWrapper("EPDFBookmark_Create", 2);
		Module["_EPDFBookmark_Delete"] = createExportWrapper("EPDFBookmark_Delete", 2);
		Module["_EPDFBookmark_AppendChild"] = createExportWrapper("EPDFBookmark_AppendChild", 3);
		Module["_EPDFBookmark_InsertAfter"] = createExportWrapper("EPDFBookmark_InsertAfter", 4);
		Module["_EPDFBookmark_Clear"] = createExportWrapper("EPDFBookmark_Clear", 1);
		Module["_EPDFBookmark_SetTitle"] = createExportWrapper("EPDFBookmark_SetTitle", 2);
		Module["_EPDFBookmark_SetDest"] = createExportWrapper("EPDFBookmark_SetDest", 3);
		Module["_EPDFBookmark_SetAction"] = createExportWrapper("EPDFBookmark_SetAction", 3);
		Module["_EPDFBookmark_ClearTarget"] = createExportWrapper("EPDFBookmark_ClearTarget", 1);
		Module["_EPDF_PNG_EncodeRGBA"] = createExportWrapper("EPDF_PNG_EncodeRGBA", 6);
		Module["_FPDFAnnot_IsSupportedSubtype"] = createExportWrapper("FPDFAnnot_IsSupportedSubtype", 1);
		Module["_FPDFPage_CreateAnnot"] = createExportWrapper("FPDFPage_CreateAnnot", 2);
		Module["_FPDFPage_GetAnnotCount"] = createExportWrapper("FPDFPage_GetAnnotCount", 1);
		Module["_FPDFPage_GetAnnot"] = createExportWrapper("FPDFPage_GetAnnot", 2);
		Module["_FPDFPage_GetAnnotIndex"] = createExportWrapper("FPDFPage_GetAnnotIndex", 2);
		Module["_FPDFPage_CloseAnnot"] = createExportWrapper("FPDFPage_CloseAnnot", 1);
		Module["_FPDFPage_RemoveAnnot"] = createExportWrapper("FPDFPage_RemoveAnnot", 2);
		Module["_FPDFAnnot_GetSubtype"] = createExportWrapper("FPDFAnnot_GetSubtype", 1);
		Module["_FPDFAnnot_IsObjectSupportedSubtype"] = createExportWrapper("FPDFAnnot_IsObjectSupportedSubtype", 1);
		Module["_FPDFAnnot_UpdateObject"] = createExportWrapper("FPDFAnnot_UpdateObject", 2);
		Module["_FPDFAnnot_AddInkStroke"] = createExportWrapper("FPDFAnnot_AddInkStroke", 3);
		Module["_FPDFAnnot_RemoveInkList"] = createExportWrapper("FPDFAnnot_RemoveInkList", 1);
		Module["_FPDFAnnot_AppendObject"] = createExportWrapper("FPDFAnnot_AppendObject", 2);
		Module["_FPDFAnnot_GetObjectCount"] = createExportWrapper("FPDFAnnot_GetObjectCount", 1);
		Module["_FPDFAnnot_GetObject"] = createExportWrapper("FPDFAnnot_GetObject", 2);
		Module["_FPDFAnnot_RemoveObject"] = createExportWrapper("FPDFAnnot_RemoveObject", 2);
		Module["_FPDFAnnot_SetColor"] = createExportWrapper("FPDFAnnot_SetColor", 6);
		Module["_FPDFAnnot_GetColor"] = createExportWrapper("FPDFAnnot_GetColor", 6);
		Module["_FPDFAnnot_HasAttachmentPoints"] = createExportWrapper("FPDFAnnot_HasAttachmentPoints", 1);
		Module["_FPDFAnnot_SetAttachmentPoints"] = createExportWrapper("FPDFAnnot_SetAttachmentPoints", 3);
		Module["_FPDFAnnot_AppendAttachmentPoints"] = createExportWrapper("FPDFAnnot_AppendAttachmentPoints", 2);
		Module["_FPDFAnnot_CountAttachmentPoints"] = createExportWrapper("FPDFAnnot_CountAttachmentPoints", 1);
		Module["_FPDFAnnot_GetAttachmentPoints"] = createExportWrapper("FPDFAnnot_GetAttachmentPoints", 3);
		Module["_FPDFAnnot_SetRect"] = createExportWrapper("FPDFAnnot_SetRect", 2);
		Module["_FPDFAnnot_GetRect"] = createExportWrapper("FPDFAnnot_GetRect", 2);
		Module["_FPDFAnnot_GetVertices"] = createExportWrapper("FPDFAnnot_GetVertices", 3);
		Module["_FPDFAnnot_GetInkListCount"] = createExportWrapper("FPDFAnnot_GetInkListCount", 1);
		Module["_FPDFAnnot_GetInkListPath"] = createExportWrapper("FPDFAnnot_GetInkListPath", 4);
		Module["_FPDFAnnot_GetLine"] = createExportWrapper("FPDFAnnot_GetLine", 3);
		Module["_FPDFAnnot_SetBorder"] = createExportWrapper("FPDFAnnot_SetBorder", 4);
		Module["_FPDFAnnot_GetBorder"] = createExportWrapper("FPDFAnnot_GetBorder", 4);
		Module["_FPDFAnnot_HasKey"] = createExportWrapper("FPDFAnnot_HasKey", 2);
		Module["_FPDFAnnot_GetValueType"] = createExportWrapper("FPDFAnnot_GetValueType", 2);
		Module["_FPDFAnnot_SetStringValue"] = createExportWrapper("FPDFAnnot_SetStringValue", 3);
		Module["_FPDFAnnot_GetStringValue"] = createExportWrapper("FPDFAnnot_GetStringValue", 4);
		Module["_FPDFAnnot_GetNumberValue"] = createExportWrapper("FPDFAnnot_GetNumberValue", 3);
		Module["_EPDFAnnot_SetNumberValue"] = createExportWrapper("EPDFAnnot_SetNumberValue", 3);
		Module["_FPDFAnnot_SetAP"] = createExportWrapper("FPDFAnnot_SetAP", 3);
		Module["_FPDFAnnot_GetAP"] = createExportWrapper("FPDFAnnot_GetAP", 4);
		Module["_FPDFAnnot_GetLinkedAnnot"] = createExportWrapper("FPDFAnnot_GetLinkedAnnot", 2);
		Module["_FPDFAnnot_GetFlags"] = createExportWrapper("FPDFAnnot_GetFlags", 1);
		Module["_FPDFAnnot_SetFlags"] = createExportWrapper("FPDFAnnot_SetFlags", 2);
		Module["_FPDFAnnot_GetFormFieldFlags"] = createExportWrapper("FPDFAnnot_GetFormFieldFlags", 2);
		Module["_FPDFAnnot_SetFormFieldFlags"] = createExportWrapper("FPDFAnnot_SetFormFieldFlags", 3);
		Module["_FPDFAnnot_GetFormFieldAtPoint"] = createExportWrapper("FPDFAnnot_GetFormFieldAtPoint", 3);
		Module["_FPDFAnnot_GetFormFieldName"] = createExportWrapper("FPDFAnnot_GetFormFieldName", 4);
		Module["_FPDFAnnot_GetFormFieldType"] = createExportWrapper("FPDFAnnot_GetFormFieldType", 2);
		Module["_FPDFAnnot_GetFormAdditionalActionJavaScript"] = createExportWrapper("FPDFAnnot_GetFormAdditionalActionJavaScript", 5);
		Module["_FPDFAnnot_GetFormFieldAlternateName"] = createExportWrapper("FPDFAnnot_GetFormFieldAlternateName", 4);
		Module["_FPDFAnnot_GetFormFieldValue"] = createExportWrapper("FPDFAnnot_GetFormFieldValue", 4);
		Module["_FPDFAnnot_GetOptionCount"] = createExportWrapper("FPDFAnnot_GetOptionCount", 2);
		Module["_FPDFAnnot_GetOptionLabel"] = createExportWrapper("FPDFAnnot_GetOptionLabel", 5);
		Module["_FPDFAnnot_IsOptionSelected"] = createExportWrapper("FPDFAnnot_IsOptionSelected", 3);
		Module["_FPDFAnnot_GetFontSize"] = createExportWrapper("FPDFAnnot_GetFontSize", 3);
		Module["_FPDFAnnot_SetFontColor"] = createExportWrapper("FPDFAnnot_SetFontColor", 5);
		Module["_FPDFAnnot_GetFontColor"] = createExportWrapper("FPDFAnnot_GetFontColor", 5);
		Module["_FPDFAnnot_IsChecked"] = createExportWrapper("FPDFAnnot_IsChecked", 2);
		Module["_FPDFAnnot_SetFocusableSubtypes"] = createExportWrapper("FPDFAnnot_SetFocusableSubtypes", 3);
		Module["_FPDFAnnot_GetFocusableSubtypesCount"] = createExportWrapper("FPDFAnnot_GetFocusableSubtypesCount", 1);
		Module["_FPDFAnnot_GetFocusableSubtypes"] = createExportWrapper("FPDFAnnot_GetFocusableSubtypes", 3);
		Module["_FPDFAnnot_GetLink"] = createExportWrapper("FPDFAnnot_GetLink", 1);
		Module["_FPDFAnnot_GetFormControlCount"] = createExportWrapper("FPDFAnnot_GetFormControlCount", 2);
		Module["_FPDFAnnot_GetFormControlIndex"] = createExportWrapper("FPDFAnnot_GetFormControlIndex", 2);
		Module["_FPDFAnnot_GetFormFieldExportValue"] = createExportWrapper("FPDFAnnot_GetFormFieldExportValue", 4);
		Module["_FPDFAnnot_SetURI"] = createExportWrapper("FPDFAnnot_SetURI", 2);
		Module["_EPDFAnnot_SetAction"] = createExportWrapper("EPDFAnnot_SetAction", 2);
		Module["_FPDFAnnot_GetFileAttachment"] = createExportWrapper("FPDFAnnot_GetFileAttachment", 1);
		Module["_FPDFAnnot_AddFileAttachment"] = createExportWrapper("FPDFAnnot_AddFileAttachment", 2);
		Module["_EPDFAnnot_SetColor"] = createExportWrapper("EPDFAnnot_SetColor", 5);
		Module["_EPDFAnnot_GetColor"] = createExportWrapper("EPDFAnnot_GetColor", 5);
		Module["_EPDFAnnot_ClearColor"] = createExportWrapper("EPDFAnnot_ClearColor", 2);
		Module["_EPDFAnnot_SetOpacity"] = createExportWrapper("EPDFAnnot_SetOpacity", 2);
		Module["_EPDFAnnot_GetOpacity"] = createExportWrapper("EPDFAnnot_GetOpacity", 2);
		Module["_EPDFAnnot_GetBorderEffect"] = createExportWrapper("EPDFAnnot_GetBorderEffect", 2);
		Module["_EPDFAnnot_SetBorderEffect"] = createExportWrapper("EPDFAnnot_SetBorderEffect", 2);
		Module["_EPDFAnnot_ClearBorderEffect"] = createExportWrapper("EPDFAnnot_ClearBorderEffect", 1);
		Module["_EPDFAnnot_GetRectangleDifferences"] = createExportWrapper("EPDFAnnot_GetRectangleDifferences", 5);
		Module["_EPDFAnnot_SetRectangleDifferences"] = createExportWrapper("EPDFAnnot_SetRectangleDifferences", 5);
		Module["_EPDFAnnot_ClearRectangleDifferences"] = createExportWrapper("EPDFAnnot_ClearRectangleDifferences", 1);
		Module["_EPDFAnnot_GetBorderDashPatternCount"] = createExportWrapper("EPDFAnnot_GetBorderDashPatternCount", 1);
		Module["_EPDFAnnot_GetBorderDashPattern"] = createExportWrapper("EPDFAnnot_GetBorderDashPattern", 3);
		Module["_EPDFAnnot_SetBorderDashPattern"] = createExportWrapper("EPDFAnnot_SetBorderDashPattern", 3);
		Module["_EPDFAnnot_GetBorderStyle"] = createExportWrapper("EPDFAnnot_GetBorderStyle", 2);
		Module["_EPDFAnnot_SetBorderStyle"] = createExportWrapper("EPDFAnnot_SetBorderStyle", 3);
		Module["_EPDFAnnot_GenerateAppearance"] = createExportWrapper("EPDFAnnot_GenerateAppearance", 1);
		Module["_EPDFAnnot_GenerateAppearanceWithBlend"] = createExportWrapper("EPDFAnnot_GenerateAppearanceWithBlend", 2);
		Module["_EPDFAnnot_GetBlendMode"] = createExportWrapper("EPDFAnnot_GetBlendMode", 1);
		Module["_EPDFAnnot_SetIntent"] = createExportWrapper("EPDFAnnot_SetIntent", 2);
		Module["_EPDFAnnot_GetIntent"] = createExportWrapper("EPDFAnnot_GetIntent", 3);
		Module["_EPDFAnnot_GetRichContent"] = createExportWrapper("EPDFAnnot_GetRichContent", 3);
		Module["_EPDFAnnot_SetLineEndings"] = createExportWrapper("EPDFAnnot_SetLineEndings", 3);
		Module["_EPDFAnnot_GetLineEndings"] = createExportWrapper("EPDFAnnot_GetLineEndings", 3);
		Module["_EPDFAnnot_SetVertices"] = createExportWrapper("EPDFAnnot_SetVertices", 3);
		Module["_EPDFAnnot_SetLine"] = createExportWrapper("EPDFAnnot_SetLine", 3);
		Module["_EPDFAnnot_SetDefaultAppearance"] = createExportWrapper("EPDFAnnot_SetDefaultAppearance", 6);
		Module["_EPDFAnnot_GetDefaultAppearance"] = createExportWrapper("EPDFAnnot_GetDefaultAppearance", 6);
		Module["_EPDFAnnot_SetTextAlignment"] = createExportWrapper("EPDFAnnot_SetTextAlignment", 2);
		Module["_EPDFAnnot_GetTextAlignment"] = createExportWrapper("EPDFAnnot_GetTextAlignment", 1);
		Module["_EPDFAnnot_SetVerticalAlignment"] = createExportWrapper("EPDFAnnot_SetVerticalAlignment", 2);
		Module["_EPDFAnnot_GetVerticalAlignment"] = createExportWrapper("EPDFAnnot_GetVerticalAlignment", 1);
		Module["_EPDFPage_GetAnnotByName"] = createExportWrapper("EPDFPage_GetAnnotByName", 2);
		Module["_EPDFPage_RemoveAnnotByName"] = createExportWrapper("EPDFPage_RemoveAnnotByName", 2);
		Module["_EPDFAnnot_SetLinkedAnnot"] = createExportWrapper("EPDFAnnot_SetLinkedAnnot", 3);
		Module["_EPDFPage_GetAnnotCountRaw"] = createExportWrapper("EPDFPage_GetAnnotCountRaw", 2);
		Module["_EPDFPage_GetAnnotRaw"] = createExportWrapper("EPDFPage_GetAnnotRaw", 3);
		Module["_EPDFPage_RemoveAnnotRaw"] = createExportWrapper("EPDFPage_RemoveAnnotRaw", 3);
		Module["_EPDFAnnot_SetName"] = createExportWrapper("EPDFAnnot_SetName", 2);
		Module["_EPDFAnnot_GetName"] = createExportWrapper("EPDFAnnot_GetName", 1);
		Module["_EPDFAnnot_UpdateAppearanceToRect"] = createExportWrapper("EPDFAnnot_UpdateAppearanceToRect", 2);
		Module["_EPDFPage_CreateAnnot"] = createExportWrapper("EPDFPage_CreateAnnot", 2);
		Module["_EPDFAnnot_SetRotate"] = createExportWrapper("EPDFAnnot_SetRotate", 2);
		Module["_EPDFAnnot_GetRotate"] = createExportWrapper("EPDFAnnot_GetRotate", 2);
		Module["_EPDFAnnot_GetReplyType"] = createExportWrapper("EPDFAnnot_GetReplyType", 1);
		Module["_EPDFAnnot_SetReplyType"] = createExportWrapper("EPDFAnnot_SetReplyType", 2);
		Module["_EPDFAnnot_SetOverlayText"] = createExportWrapper("EPDFAnnot_SetOverlayText", 2);
		Module["_EPDFAnnot_GetOverlayText"] = createExportWrapper("EPDFAnnot_GetOverlayText", 3);
		Module["_EPDFAnnot_SetOverlayTextRepeat"] = createExportWrapper("EPDFAnnot_SetOverlayTextRepeat", 2);
		Module["_EPDFAnnot_GetOverlayTextRepeat"] = createExportWrapper("EPDFAnnot_GetOverlayTextRepeat", 1);
		Module["_EPDFAnnot_ApplyRedaction"] = createExportWrapper("EPDFAnnot_ApplyRedaction", 2);
		Module["_EPDFPage_ApplyRedactions"] = createExportWrapper("EPDFPage_ApplyRedactions", 1);
		Module["_EPDFAnnot_Flatten"] = createExportWrapper("EPDFAnnot_Flatten", 2);
		Module["_EPDFAnnot_SetAppearanceFromPage"] = createExportWrapper("EPDFAnnot_SetAppearanceFromPage", 3);
		Module["_EPDFAnnot_ExportAppearanceAsDocument"] = createExportWrapper("EPDFAnnot_ExportAppearanceAsDocument", 1);
		Module["_EPDFAnnot_ExportMultipleAppearancesAsDocument"] = createExportWrapper("EPDFAnnot_ExportMultipleAppearancesAsDocument", 2);
		Module["_EPDFAnnot_SetExtendedRotation"] = createExportWrapper("EPDFAnnot_SetExtendedRotation", 2);
		Module["_EPDFAnnot_GetExtendedRotation"] = createExportWrapper("EPDFAnnot_GetExtendedRotation", 2);
		Module["_EPDFAnnot_SetUnrotatedRect"] = createExportWrapper("EPDFAnnot_SetUnrotatedRect", 2);
		Module["_EPDFAnnot_GetUnrotatedRect"] = createExportWrapper("EPDFAnnot_GetUnrotatedRect", 2);
		Module["_EPDFAnnot_GetRect"] = createExportWrapper("EPDFAnnot_GetRect", 2);
		Module["_EPDFAnnot_SetAPMatrix"] = createExportWrapper("EPDFAnnot_SetAPMatrix", 3);
		Module["_EPDFAnnot_GetAPMatrix"] = createExportWrapper("EPDFAnnot_GetAPMatrix", 3);
		Module["_EPDFAnnot_GetAvailableAppearanceModes"] = createExportWrapper("EPDFAnnot_GetAvailableAppearanceModes", 1);
		Module["_EPDFAnnot_HasAppearanceStream"] = createExportWrapper("EPDFAnnot_HasAppearanceStream", 2);
		Module["_EPDFAnnot_SetMKColor"] = createExportWrapper("EPDFAnnot_SetMKColor", 5);
		Module["_EPDFAnnot_GetMKColor"] = createExportWrapper("EPDFAnnot_GetMKColor", 5);
		Module["_EPDFAnnot_ClearMKColor"] = createExportWrapper("EPDFAnnot_ClearMKColor", 2);
		Module["_EPDFPage_CreateFormField"] = createExportWrapper("EPDFPage_CreateFormField", 4);
		Module["_EPDFAnnot_GenerateFormFieldAP"] = createExportWrapper("EPDFAnnot_GenerateFormFieldAP", 1);
		Module["_EPDFAnnot_GetButtonExportValue"] = createExportWrapper("EPDFAnnot_GetButtonExportValue", 3);
		Module["_EPDFAnnot_GetFormFieldRawValue"] = createExportWrapper("EPDFAnnot_GetFormFieldRawValue", 4);
		Module["_EPDFAnnot_SetFormFieldValue"] = createExportWrapper("EPDFAnnot_SetFormFieldValue", 3);
		Module["_EPDFAnnot_SetFormFieldName"] = createExportWrapper("EPDFAnnot_SetFormFieldName", 3);
		Module["_EPDFAnnot_GetFormFieldObjectNumber"] = createExportWrapper("EPDFAnnot_GetFormFieldObjectNumber", 2);
		Module["_EPDFAnnot_ShareFormField"] = createExportWrapper("EPDFAnnot_ShareFormField", 3);
		Module["_EPDFAnnot_GetCalloutLineCount"] = createExportWrapper("EPDFAnnot_GetCalloutLineCount", 1);
		Module["_EPDFAnnot_GetCalloutLine"] = createExportWrapper("EPDFAnnot_GetCalloutLine", 3);
		Module["_EPDFAnnot_SetCalloutLine"] = createExportWrapper("EPDFAnnot_SetCalloutLine", 3);
		Module["_EPDFAnnot_SetFormFieldOptions"] = createExportWrapper("EPDFAnnot_SetFormFieldOptions", 4);
		Module["_EPDFAnnot_GetObjectNumber"] = createExportWrapper("EPDFAnnot_GetObjectNumber", 1);
		Module["_EPDFPage_GetAnnotByObjectNumber"] = createExportWrapper("EPDFPage_GetAnnotByObjectNumber", 2);
		Module["_EPDFPage_RemoveAnnot"] = createExportWrapper("EPDFPage_RemoveAnnot", 2);
		Module["_EPDFPage_RemoveAnnotByObjectNumber"] = createExportWrapper("EPDFPage_RemoveAnnotByObjectNumber", 2);
		Module["_EPDFPage_MoveAnnots"] = createExportWrapper("EPDFPage_MoveAnnots", 4);
		Module["_FPDFDoc_GetAttachmentCount"] = createExportWrapper("FPDFDoc_GetAttachmentCount", 1);
		Module["_FPDFDoc_AddAttachment"] = createExportWrapper("FPDFDoc_AddAttachment", 2);
		Module["_FPDFDoc_GetAttachment"] = createExportWrapper("FPDFDoc_GetAttachment", 2);
		Module["_FPDFDoc_DeleteAttachment"] = createExportWrapper("FPDFDoc_DeleteAttachment", 2);
		Module["_FPDFAttachment_GetName"] = createExportWrapper("FPDFAttachment_GetName", 3);
		Module["_FPDFAttachment_HasKey"] = createExportWrapper("FPDFAttachment_HasKey", 2);
		Module["_FPDFAttachment_GetValueType"] = createExportWrapper("FPDFAttachment_GetValueType", 2);
		Module["_FPDFAttachment_SetStringValue"] = createExportWrapper("FPDFAttachment_SetStringValue", 3);
		Module["_FPDFAttachment_GetStringValue"] = createExportWrapper("FPDFAttachment_GetStringValue", 4);
		Module["_FPDFAttachment_SetFile"] = createExportWrapper("FPDFAttachment_SetFile", 4);
		Module["_FPDFAttachment_GetFile"] = createExportWrapper("FPDFAttachment_GetFile", 4);
		Module["_FPDFAttachment_GetSubtype"] = createExportWrapper("FPDFAttachment_GetSubtype", 3);
		Module["_EPDFAttachment_SetSubtype"] = createExportWrapper("EPDFAttachment_SetSubtype", 2);
		Module["_EPDFAttachment_SetDescription"] = createExportWrapper("EPDFAttachment_SetDescription", 2);
		Module["_EPDFAttachment_GetDescription"] = createExportWrapper("EPDFAttachment_GetDescription", 3);
		Module["_EPDFAttachment_GetIntegerValue"] = createExportWrapper("EPDFAttachment_GetIntegerValue", 3);
		Module["_FPDFCatalog_IsTagged"] = createExportWrapper("FPDFCatalog_IsTagged", 1);
		Module["_FPDFCatalog_GetLanguage"] = createExportWrapper("FPDFCatalog_GetLanguage", 3);
		Module["_FPDFCatalog_SetLanguage"] = createExportWrapper("FPDFCatalog_SetLanguage", 2);
		Module["_EPDFCatalog_GetLanguage"] = createExportWrapper("EPDFCatalog_GetLanguage", 3);
		Module["_FPDFAvail_Create"] = createExportWrapper("FPDFAvail_Create", 2);
		Module["_FPDFAvail_Destroy"] = createExportWrapper("FPDFAvail_Destroy", 1);
		Module["_FPDFAvail_IsDocAvail"] = createExportWrapper("FPDFAvail_IsDocAvail", 2);
		Module["_FPDFAvail_GetDocument"] = createExportWrapper("FPDFAvail_GetDocument", 2);
		Module["_FPDFAvail_GetFirstPageNum"] = createExportWrapper("FPDFAvail_GetFirstPageNum", 1);
		Module["_FPDFAvail_IsPageAvail"] = createExportWrapper("FPDFAvail_IsPageAvail", 3);
		Module["_FPDFAvail_IsFormAvail"] = createExportWrapper("FPDFAvail_IsFormAvail", 2);
		Module["_FPDFAvail_IsLinearized"] = createExportWrapper("FPDFAvail_IsLinearized", 1);
		Module["_FPDFBookmark_GetFirstChild"] = createExportWrapper("FPDFBookmark_GetFirstChild", 2);
		Module["_FPDFBookmark_GetNextSibling"] = createExportWrapper("FPDFBookmark_GetNextSibling", 2);
		Module["_FPDFBookmark_GetTitle"] = createExportWrapper("FPDFBookmark_GetTitle", 3);
		Module["_FPDFBookmark_GetCount"] = createExportWrapper("FPDFBookmark_GetCount", 1);
		Module["_FPDFBookmark_Find"] = createExportWrapper("FPDFBookmark_Find", 2);
		Module["_FPDFBookmark_GetDest"] = createExportWrapper("FPDFBookmark_GetDest", 2);
		Module["_FPDFBookmark_GetAction"] = createExportWrapper("FPDFBookmark_GetAction", 1);
		Module["_FPDFAction_GetType"] = createExportWrapper("FPDFAction_GetType", 1);
		Module["_FPDFAction_GetDest"] = createExportWrapper("FPDFAction_GetDest", 2);
		Module["_FPDFAction_GetFilePath"] = createExportWrapper("FPDFAction_GetFilePath", 3);
		Module["_FPDFAction_GetURIPath"] = createExportWrapper("FPDFAction_GetURIPath", 4);
		Module["_FPDFDest_GetDestPageIndex"] = createExportWrapper("FPDFDest_GetDestPageIndex", 2);
		Module["_FPDFDest_GetView"] = createExportWrapper("FPDFDest_GetView", 3);
		Module["_FPDFDest_GetLocationInPage"] = createExportWrapper("FPDFDest_GetLocationInPage", 7);
		Module["_FPDFLink_GetLinkAtPoint"] = createExportWrapper("FPDFLink_GetLinkAtPoint", 3);
		Module["_FPDFLink_GetLinkZOrderAtPoint"] = createExportWrapper("FPDFLink_GetLinkZOrderAtPoint", 3);
		Module["_FPDFLink_GetDest"] = createExportWrapper("FPDFLink_GetDest", 2);
		Module["_FPDFLink_GetAction"] = createExportWrapper("FPDFLink_GetAction", 1);
		Module["_FPDFLink_Enumerate"] = createExportWrapper("FPDFLink_Enumerate", 3);
		Module["_FPDFLink_GetAnnot"] = createExportWrapper("FPDFLink_GetAnnot", 2);
		Module["_FPDFLink_GetAnnotRect"] = createExportWrapper("FPDFLink_GetAnnotRect", 2);
		Module["_FPDFLink_CountQuadPoints"] = createExportWrapper("FPDFLink_CountQuadPoints", 1);
		Module["_FPDFLink_GetQuadPoints"] = createExportWrapper("FPDFLink_GetQuadPoints", 3);
		Module["_FPDF_GetPageAAction"] = createExportWrapper("FPDF_GetPageAAction", 2);
		Module["_FPDF_GetFileIdentifier"] = createExportWrapper("FPDF_GetFileIdentifier", 4);
		Module["_FPDF_GetMetaText"] = createExportWrapper("FPDF_GetMetaText", 4);
		Module["_FPDF_GetPageLabel"] = createExportWrapper("FPDF_GetPageLabel", 4);
		Module["_EPDF_SetMetaText"] = createExportWrapper("EPDF_SetMetaText", 3);
		Module["_EPDF_HasMetaText"] = createExportWrapper("EPDF_HasMetaText", 2);
		Module["_EPDF_GetMetaTrapped"] = createExportWrapper("EPDF_GetMetaTrapped", 1);
		Module["_EPDF_SetMetaTrapped"] = createExportWrapper("EPDF_SetMetaTrapped", 2);
		Module["_EPDF_GetMetaKeyCount"] = createExportWrapper("EPDF_GetMetaKeyCount", 2);
		Module["_EPDF_GetMetaKeyName"] = createExportWrapper("EPDF_GetMetaKeyName", 5);
		Module["_FPDFPageObj_NewImageObj"] = createExportWrapper("FPDFPageObj_NewImageObj", 1);
		Module["_FPDFImageObj_LoadJpegFile"] = createExportWrapper("FPDFImageObj_LoadJpegFile", 4);
		Module["_FPDFImageObj_LoadJpegFileInline"] = createExportWrapper("FPDFImageObj_LoadJpegFileInline", 4);
		Module["_FPDFImageObj_SetMatrix"] = createExportWrapper("FPDFImageObj_SetMatrix", 7);
		Module["_FPDFImageObj_SetBitmap"] = createExportWrapper("FPDFImageObj_SetBitmap", 4);
		Module["_FPDFImageObj_GetBitmap"] = createExportWrapper("FPDFImageObj_GetBitmap", 1);
		Module["_FPDFImageObj_GetRenderedBitmap"] = createExportWrapper("FPDFImageObj_GetRenderedBitmap", 3);
		Module["_FPDFImageObj_GetImageDataDecoded"] = createExportWrapper("FPDFImageObj_GetImageDataDecoded", 3);
		Module["_FPDFImageObj_GetImageDataRaw"] = createExportWrapper("FPDFImageObj_GetImageDataRaw", 3);
		Module["_FPDFImageObj_GetImageFilterCount"] = createExportWrapper("FPDFImageObj_GetImageFilterCount", 1);
		Module["_FPDFImageObj_GetImageFilter"] = createExportWrapper("FPDFImageObj_GetImageFilter", 4);
		Module["_FPDFImageObj_GetImageMetadata"] = createExportWrapper("FPDFImageObj_GetImageMetadata", 3);
		Module["_FPDFImageObj_GetImagePixelSize"] = createExportWrapper("FPDFImageObj_GetImagePixelSize", 3);
		Module["_FPDFImageObj_GetIccProfileDataDecoded"] = createExportWrapper("FPDFImageObj_GetIccProfileDataDecoded", 5);
		Module["_EPDFImageObj_SetPng"] = createExportWrapper("EPDFImageObj_SetPng", 5);
		Module["_EPDFImageObj_SetJpeg"] = createExportWrapper("EPDFImageObj_SetJpeg", 5);
		Module["_FPDF_CreateNewDocument"] = createExportWrapper("FPDF_CreateNewDocument", 0);
		Module["_FPDFPage_Delete"] = createExportWrapper("FPDFPage_Delete", 2);
		Module["_FPDF_MovePages"] = createExportWrapper("FPDF_MovePages", 4);
		Module["_FPDFPage_New"] = createExportWrapper("FPDFPage_New", 4);
		Module["_FPDFPage_GetRotation"] = createExportWrapper("FPDFPage_GetRotation", 1);
		Module["_FPDFPage_InsertObject"] = createExportWrapper("FPDFPage_InsertObject", 2);
		Module["_FPDFPage_InsertObjectAtIndex"] = createExportWrapper("FPDFPage_InsertObjectAtIndex", 3);
		Module["_FPDFPage_RemoveObject"] = createExportWrapper("FPDFPage_RemoveObject", 2);
		Module["_FPDFPage_CountObjects"] = createExportWrapper("FPDFPage_CountObjects", 1);
		Module["_FPDFPage_GetObject"] = createExportWrapper("FPDFPage_GetObject", 2);
		Module["_FPDFPage_HasTransparency"] = createExportWrapper("FPDFPage_HasTransparency", 1);
		Module["_FPDFPageObj_Destroy"] = createExportWrapper("FPDFPageObj_Destroy", 1);
		Module["_FPDFPageObj_GetMarkedContentID"] = createExportWrapper("FPDFPageObj_GetMarkedContentID", 1);
		Module["_FPDFPageObj_CountMarks"] = createExportWrapper("FPDFPageObj_CountMarks", 1);
		Module["_FPDFPageObj_GetMark"] = createExportWrapper("FPDFPageObj_GetMark", 2);
		Module["_FPDFPageObj_AddMark"] = createExportWrapper("FPDFPageObj_AddMark", 2);
		Module["_FPDFPageObj_RemoveMark"] = createExportWrapper("FPDFPageObj_RemoveMark", 2);
		Module["_FPDFPageObjMark_GetName"] = createExportWrapper("FPDFPageObjMark_GetName", 4);
		Module["_FPDFPageObjMark_CountParams"] = createExportWrapper("FPDFPageObjMark_CountParams", 1);
		Module["_FPDFPageObjMark_GetParamKey"] = createExportWrapper("FPDFPageObjMark_GetParamKey", 5);
		Module["_FPDFPageObjMark_GetParamValueType"] = createExportWrapper("FPDFPageObjMark_GetParamValueType", 2);
		Module["_FPDFPageObjMark_GetParamIntValue"] = createExportWrapper("FPDFPageObjMark_GetParamIntValue", 3);
		Module["_FPDFPageObjMark_GetParamFloatValue"] = createExportWrapper("FPDFPageObjMark_GetParamFloatValue", 3);
		Module["_FPDFPageObjMark_GetParamStringValue"] = createExportWrapper("FPDFPageObjMark_GetParamStringValue", 5);
		Module["_FPDFPageObjMark_GetParamBlobValue"] = createExportWrapper("FPDFPageObjMark_GetParamBlobValue", 5);
		Module["_FPDFPageObj_HasTransparency"] = createExportWrapper("FPDFPageObj_HasTransparency", 1);
		Module["_FPDFPageObjMark_SetIntParam"] = createExportWrapper("FPDFPageObjMark_SetIntParam", 5);
		Module["_FPDFPageObjMark_SetFloatParam"] = createExportWrapper("FPDFPageObjMark_SetFloatParam", 5);
		Module["_FPDFPageObjMark_SetStringParam"] = createExportWrapper("FPDFPageObjMark_SetStringParam", 5);
		Module["_FPDFPageObjMark_SetBlobParam"] = createExportWrapper("FPDFPageObjMark_SetBlobParam", 6);
		Module["_FPDFPageObjMark_RemoveParam"] = createExportWrapper("FPDFPageObjMark_RemoveParam", 3);
		Module["_FPDFPageObj_GetType"] = createExportWrapper("FPDFPageObj_GetType", 1);
		Module["_FPDFPageObj_GetIsActive"] = createExportWrapper("FPDFPageObj_GetIsActive", 2);
		Module["_FPDFPageObj_SetIsActive"] = createExportWrapper("FPDFPageObj_SetIsActive", 2);
		Module["_FPDFPage_GenerateContent"] = createExportWrapper("FPDFPage_GenerateContent", 1);
		Module["_FPDFPageObj_Transform"] = createExportWrapper("FPDFPageObj_Transform", 7);
		Module["_FPDFPageObj_TransformF"] = createExportWrapper("FPDFPageObj_TransformF", 2);
		Module["_FPDFPageObj_GetMatrix"] = createExportWrapper("FPDFPageObj_GetMatrix", 2);
		Module["_FPDFPageObj_SetMatrix"] = createExportWrapper("FPDFPageObj_SetMatrix", 2);
		Module["_FPDFPageObj_SetBlendMode"] = createExportWrapper("FPDFPageObj_SetBlendMode", 2);
		Module["_FPDFPage_TransformAnnots"] = createExportWrapper("FPDFPage_TransformAnnots", 7);
		Module["_FPDFPage_SetRotation"] = createExportWrapper("FPDFPage_SetRotation", 2);
		Module["_FPDFPageObj_SetFillColor"] = createExportWrapper("FPDFPageObj_SetFillColor", 5);
		Module["_FPDFPageObj_GetFillColor"] = createExportWrapper("FPDFPageObj_GetFillColor", 5);
		Module["_FPDFPageObj_GetBounds"] = createExportWrapper("FPDFPageObj_GetBounds", 5);
		Module["_FPDFPageObj_GetRotatedBounds"] = createExportWrapper("FPDFPageObj_GetRotatedBounds", 2);
		Module["_FPDFPageObj_SetStrokeColor"] = createExportWrapper("FPDFPageObj_SetStrokeColor", 5);
		Module["_FPDFPageObj_GetStrokeColor"] = createExportWrapper("FPDFPageObj_GetStrokeColor", 5);
		Module["_FPDFPageObj_SetStrokeWidth"] = createExportWrapper("FPDFPageObj_SetStrokeWidth", 2);
		Module["_FPDFPageObj_GetStrokeWidth"] = createExportWrapper("FPDFPageObj_GetStrokeWidth", 2);
		Module["_FPDFPageObj_GetLineJoin"] = createExportWrapper("FPDFPageObj_GetLineJoin", 1);
		Module["_FPDFPageObj_SetLineJoin"] = createExportWrapper("FPDFPageObj_SetLineJoin", 2);
		Module["_FPDFPageObj_GetLineCap"] = createExportWrapper("FPDFPageObj_GetLineCap", 1);
		Module["_FPDFPageObj_SetLineCap"] = createExportWrapper("FPDFPageObj_SetLineCap", 2);
		Module["_FPDFPageObj_GetDashPhase"] = createExportWrapper("FPDFPageObj_GetDashPhase", 2);
		Module["_FPDFPageObj_SetDashPhase"] = createExportWrapper("FPDFPageObj_SetDashPhase", 2);
		Module["_FPDFPageObj_GetDashCount"] = createExportWrapper("FPDFPageObj_GetDashCount", 1);
		Module["_FPDFPageObj_GetDashArray"] = createExportWrapper("FPDFPageObj_GetDashArray", 3);
		Module["_FPDFPageObj_SetDashArray"] = createExportWrapper("FPDFPageObj_SetDashArray", 4);
		Module["_FPDFFormObj_CountObjects"] = createExportWrapper("FPDFFormObj_CountObjects", 1);
		Module["_FPDFFormObj_GetObject"] = createExportWrapper("FPDFFormObj_GetObject", 2);
		Module["_FPDFFormObj_RemoveObject"] = createExportWrapper("FPDFFormObj_RemoveObject", 2);
		Module["_FPDFPageObj_CreateNewPath"] = createExportWrapper("FPDFPageObj_CreateNewPath", 2);
		Module["_FPDFPageObj_CreateNewRect"] = createExportWrapper("FPDFPageObj_CreateNewRect", 4);
		Module["_FPDFPath_CountSegments"] = createExportWrapper("FPDFPath_CountSegments", 1);
		Module["_FPDFPath_GetPathSegment"] = createExportWrapper("FPDFPath_GetPathSegment", 2);
		Module["_FPDFPath_MoveTo"] = createExportWrapper("FPDFPath_MoveTo", 3);
		Module["_FPDFPath_LineTo"] = createExportWrapper("FPDFPath_LineTo", 3);
		Module["_FPDFPath_BezierTo"] = createExportWrapper("FPDFPath_BezierTo", 7);
		Module["_FPDFPath_Close"] = createExportWrapper("FPDFPath_Close", 1);
		Module["_FPDFPath_SetDrawMode"] = createExportWrapper("FPDFPath_SetDrawMode", 3);
		Module["_FPDFPath_GetDrawMode"] = createExportWrapper("FPDFPath_GetDrawMode", 3);
		Module["_FPDFPathSegment_GetPoint"] = createExportWrapper("FPDFPathSegment_GetPoint", 3);
		Module["_FPDFPathSegment_GetType"] = createExportWrapper("FPDFPathSegment_GetType", 1);
		Module["_FPDFPathSegment_GetClose"] = createExportWrapper("FPDFPathSegment_GetClose", 1);
		Module["_FPDFPageObj_NewTextObj"] = createExportWrapper("FPDFPageObj_NewTextObj", 3);
		Module["_FPDFText_SetText"] = createExportWrapper("FPDFText_SetText", 2);
		Module["_FPDFText_SetCharcodes"] = createExportWrapper("FPDFText_SetCharcodes", 3);
		Module["_FPDFText_LoadFont"] = createExportWrapper("FPDFText_LoadFont", 5);
		Module["_FPDFText_LoadStandardFont"] = createExportWrapper("FPDFText_LoadStandardFont", 2);
		Module["_FPDFText_LoadCidType2Font"] = createExportWrapper("FPDFText_LoadCidType2Font", 6);
		Module["_FPDFTextObj_GetFontSize"] = createExportWrapper("FPDFTextObj_GetFontSize", 2);
		Module["_FPDFTextObj_GetText"] = createExportWrapper("FPDFTextObj_GetText", 4);
		Module["_FPDFTextObj_GetRenderedBitmap"] = createExportWrapper("FPDFTextObj_GetRenderedBitmap", 4);
		Module["_FPDFFont_Close"] = createExportWrapper("FPDFFont_Close", 1);
		Module["_FPDFPageObj_CreateTextObj"] = createExportWrapper("FPDFPageObj_CreateTextObj", 3);
		Module["_FPDFTextObj_GetTextRenderMode"] = createExportWrapper("FPDFTextObj_GetTextRenderMode", 1);
		Module["_FPDFTextObj_SetTextRenderMode"] = createExportWrapper("FPDFTextObj_SetTextRenderMode", 2);
		Module["_FPDFTextObj_GetFont"] = createExportWrapper("FPDFTextObj_GetFont", 1);
		Module["_FPDFFont_GetBaseFontName"] = createExportWrapper("FPDFFont_GetBaseFontName", 3);
		Module["_FPDFFont_GetFamilyName"] = createExportWrapper("FPDFFont_GetFamilyName", 3);
		Module["_FPDFFont_GetFontData"] = createExportWrapper("FPDFFont_GetFontData", 4);
		Module["_FPDFFont_GetIsEmbedded"] = createExportWrapper("FPDFFont_GetIsEmbedded", 1);
		Module["_FPDFFont_GetFlags"] = createExportWrapper("FPDFFont_GetFlags", 1);
		Module["_FPDFFont_GetWeight"] = createExportWrapper("FPDFFont_GetWeight", 1);
		Module["_FPDFFont_GetItalicAngle"] = createExportWrapper("FPDFFont_GetItalicAngle", 2);
		Module["_FPDFFont_GetAscent"] = createExportWrapper("FPDFFont_GetAscent", 3);
		Module["_FPDFFont_GetDescent"] = createExportWrapper("FPDFFont_GetDescent", 3);
		Module["_FPDFFont_GetGlyphWidth"] = createExportWrapper("FPDFFont_GetGlyphWidth", 4);
		Module["_FPDFFont_GetGlyphPath"] = createExportWrapper("FPDFFont_GetGlyphPath", 3);
		Module["_FPDFGlyphPath_CountGlyphSegments"] = createExportWrapper("FPDFGlyphPath_CountGlyphSegments", 1);
		Module["_FPDFGlyphPath_GetGlyphPathSegment"] = createExportWrapper("FPDFGlyphPath_GetGlyphPathSegment", 2);
		Module["_EPDFText_RedactInRect"] = createExportWrapper("EPDFText_RedactInRect", 4);
		Module["_EPDFText_RedactInQuads"] = createExportWrapper("EPDFText_RedactInQuads", 5);
		Module["_FPDFDoc_GetPageMode"] = createExportWrapper("FPDFDoc_GetPageMode", 1);
		Module["_FPDFPage_Flatten"] = createExportWrapper("FPDFPage_Flatten", 2);
		Module["_FPDFPage_HasFormFieldAtPoint"] = createExportWrapper("FPDFPage_HasFormFieldAtPoint", 4);
		Module["_FPDFPage_FormFieldZOrderAtPoint"] = createExportWrapper("FPDFPage_FormFieldZOrderAtPoint", 4);
		Module["_malloc"] = createExportWrapper("malloc", 1);
		Module["_free"] = createExportWrapper("free", 1);
		Module["_FORM_OnMouseMove"] = createExportWrapper("FORM_OnMouseMove", 5);
		Module["_FORM_OnMouseWheel"] = createExportWrapper("FORM_OnMouseWheel", 6);
		Module["_FORM_OnFocus"] = createExportWrapper("FORM_OnFocus", 5);
		Module["_FORM_OnLButtonDown"] = createExportWrapper("FORM_OnLButtonDown", 5);
		Module["_FORM_OnLButtonUp"] = createExportWrapper("FORM_OnLButtonUp", 5);
		Module["_FORM_OnLButtonDoubleClick"] = createExportWrapper("FORM_OnLButtonDoubleClick", 5);
		Module["_FORM_OnRButtonDown"] = createExportWrapper("FORM_OnRButtonDown", 5);
		Module["_FORM_OnRButtonUp"] = createExportWrapper("FORM_OnRButtonUp", 5);
		Module["_FORM_OnKeyDown"] = createExportWrapper("FORM_OnKeyDown", 4);
		Module["_FORM_OnKeyUp"] = createExportWrapper("FORM_OnKeyUp", 4);
		Module["_FORM_OnChar"] = createExportWrapper("FORM_OnChar", 4);
		Module["_FORM_GetFocusedText"] = createExportWrapper("FORM_GetFocusedText", 4);
		Module["_FORM_GetSelectedText"] = createExportWrapper("FORM_GetSelectedText", 4);
		Module["_FORM_ReplaceAndKeepSelection"] = createExportWrapper("FORM_ReplaceAndKeepSelection", 3);
		Module["_FORM_ReplaceSelection"] = createExportWrapper("FORM_ReplaceSelection", 3);
		Module["_FORM_SelectAllText"] = createExportWrapper("FORM_SelectAllText", 2);
		Module["_FORM_CanUndo"] = createExportWrapper("FORM_CanUndo", 2);
		Module["_FORM_CanRedo"] = createExportWrapper("FORM_CanRedo", 2);
		Module["_FORM_Undo"] = createExportWrapper("FORM_Undo", 2);
		Module["_FORM_Redo"] = createExportWrapper("FORM_Redo", 2);
		Module["_FORM_ForceToKillFocus"] = createExportWrapper("FORM_ForceToKillFocus", 1);
		Module["_FORM_GetFocusedAnnot"] = createExportWrapper("FORM_GetFocusedAnnot", 3);
		Module["_FORM_SetFocusedAnnot"] = createExportWrapper("FORM_SetFocusedAnnot", 2);
		Module["_FPDF_FFLDraw"] = createExportWrapper("FPDF_FFLDraw", 9);
		Module["_FPDF_SetFormFieldHighlightColor"] = createExportWrapper("FPDF_SetFormFieldHighlightColor", 3);
		Module["_FPDF_SetFormFieldHighlightAlpha"] = createExportWrapper("FPDF_SetFormFieldHighlightAlpha", 2);
		Module["_FPDF_RemoveFormFieldHighlight"] = createExportWrapper("FPDF_RemoveFormFieldHighlight", 1);
		Module["_FORM_OnAfterLoadPage"] = createExportWrapper("FORM_OnAfterLoadPage", 2);
		Module["_FORM_OnBeforeClosePage"] = createExportWrapper("FORM_OnBeforeClosePage", 2);
		Module["_FORM_DoDocumentJSAction"] = createExportWrapper("FORM_DoDocumentJSAction", 1);
		Module["_FORM_DoDocumentOpenAction"] = createExportWrapper("FORM_DoDocumentOpenAction", 1);
		Module["_FORM_DoDocumentAAction"] = createExportWrapper("FORM_DoDocumentAAction", 2);
		Module["_FORM_DoPageAAction"] = createExportWrapper("FORM_DoPageAAction", 3);
		Module["_FORM_SetIndexSelected"] = createExportWrapper("FORM_SetIndexSelected", 4);
		Module["_FORM_IsIndexSelected"] = createExportWrapper("FORM_IsIndexSelected", 3);
		Module["_FPDFDoc_GetJavaScriptActionCount"] = createExportWrapper("FPDFDoc_GetJavaScriptActionCount", 1);
		Module["_FPDFDoc_GetJavaScriptAction"] = createExportWrapper("FPDFDoc_GetJavaScriptAction", 2);
		Module["_FPDFDoc_CloseJavaScriptAction"] = createExportWrapper("FPDFDoc_CloseJavaScriptAction", 1);
		Module["_FPDFJavaScriptAction_GetName"] = createExportWrapper("FPDFJavaScriptAction_GetName", 3);
		Module["_FPDFJavaScriptAction_GetScript"] = createExportWrapper("FPDFJavaScriptAction_GetScript", 3);
		Module["_FPDF_ImportPagesByIndex"] = createExportWrapper("FPDF_ImportPagesByIndex", 5);
		Module["_FPDF_ImportPages"] = createExportWrapper("FPDF_ImportPages", 4);
		Module["_FPDF_ImportNPagesToOne"] = createExportWrapper("FPDF_ImportNPagesToOne", 5);
		Module["_FPDF_NewXObjectFromPage"] = createExportWrapper("FPDF_NewXObjectFromPage", 3);
		Module["_FPDF_CloseXObject"] = createExportWrapper("FPDF_CloseXObject", 1);
		Module["_FPDF_NewFormObjectFromXObject"] = createExportWrapper("FPDF_NewFormObjectFromXObject", 1);
		Module["_FPDF_CopyViewerPreferences"] = createExportWrapper("FPDF_CopyViewerPreferences", 2);
		Module["_FPDF_RenderPageBitmapWithColorScheme_Start"] = createExportWrapper("FPDF_RenderPageBitmapWithColorScheme_Start", 10);
		Module["_FPDF_RenderPageBitmap_Start"] = createExportWrapper("FPDF_RenderPageBitmap_Start", 9);
		Module["_FPDF_RenderPage_Continue"] = createExportWrapper("FPDF_RenderPage_Continue", 2);
		Module["_FPDF_RenderPage_Close"] = createExportWrapper("FPDF_RenderPage_Close", 1);
		Module["_FPDF_SaveWithVersion"] = createExportWrapper("FPDF_SaveWithVersion", 4);
		Module["_FPDFText_GetCharIndexFromTextIndex"] = createExportWrapper("FPDFText_GetCharIndexFromTextIndex", 2);
		Module["_FPDFText_GetTextIndexFromCharIndex"] = createExportWrapper("FPDFText_GetTextIndexFromCharIndex", 2);
		Module["_FPDF_GetSignatureCount"] = createExportWrapper("FPDF_GetSignatureCount", 1);
		Module["_FPDF_GetSignatureObject"] = createExportWrapper("FPDF_GetSignatureObject", 2);
		Module["_FPDFSignatureObj_GetContents"] = createExportWrapper("FPDFSignatureObj_GetContents", 3);
		Module["_FPDFSignatureObj_GetByteRange"] = createExportWrapper("FPDFSignatureObj_GetByteRange", 3);
		Module["_FPDFSignatureObj_GetSubFilter"] = createExportWrapper("FPDFSignatureObj_GetSubFilter", 3);
		Module["_FPDFSignatureObj_GetReason"] = createExportWrapper("FPDFSignatureObj_GetReason", 3);
		Module["_FPDFSignatureObj_GetTime"] = createExportWrapper("FPDFSignatureObj_GetTime", 3);
		Module["_FPDFSignatureObj_GetDocMDPPermission"] = createExportWrapper("FPDFSignatureObj_GetDocMDPPermission", 1);
		Module["_FPDF_StructTree_GetForPage"] = createExportWrapper("FPDF_StructTree_GetForPage", 1);
		Module["_FPDF_StructTree_Close"] = createExportWrapper("FPDF_StructTree_Close", 1);
		Module["_FPDF_StructTree_CountChildren"] = createExportWrapper("FPDF_StructTree_CountChildren", 1);
		Module["_FPDF_StructTree_GetChildAtIndex"] = createExportWrapper("FPDF_StructTree_GetChildAtIndex", 2);
		Module["_FPDF_StructElement_GetAltText"] = createExportWrapper("FPDF_StructElement_GetAltText", 3);
		Module["_FPDF_StructElement_GetActualText"] = createExportWrapper("FPDF_StructElement_GetActualText", 3);
		Module["_FPDF_StructElement_GetID"] = createExportWrapper("FPDF_StructElement_GetID", 3);
		Module["_FPDF_StructElement_GetLang"] = createExportWrapper("FPDF_StructElement_GetLang", 3);
		Module["_FPDF_StructElement_GetAttributeCount"] = createExportWrapper("FPDF_StructElement_GetAttributeCount", 1);
		Module["_FPDF_StructElement_GetAttributeAtIndex"] = createExportWrapper("FPDF_StructElement_GetAttributeAtIndex", 2);
		Module["_FPDF_StructElement_GetStringAttribute"] = createExportWrapper("FPDF_StructElement_GetStringAttribute", 4);
		Module["_FPDF_StructElement_GetMarkedContentID"] = createExportWrapper("FPDF_StructElement_GetMarkedContentID", 1);
		Module["_FPDF_StructElement_GetType"] = createExportWrapper("FPDF_StructElement_GetType", 3);
		Module["_FPDF_StructElement_GetObjType"] = createExportWrapper("FPDF_StructElement_GetObjType", 3);
		Module["_FPDF_StructElement_GetTitle"] = createExportWrapper("FPDF_StructElement_GetTitle", 3);
		Module["_FPDF_StructElement_CountChildren"] = createExportWrapper("FPDF_StructElement_CountChildren", 1);
		Module["_FPDF_StructElement_GetChildAtIndex"] = createExportWrapper("FPDF_StructElement_GetChildAtIndex", 2);
		Module["_FPDF_StructElement_GetChildMarkedContentID"] = createExportWrapper("FPDF_StructElement_GetChildMarkedContentID", 2);
		Module["_FPDF_StructElement_GetParent"] = createExportWrapper("FPDF_StructElement_GetParent", 1);
		Module["_FPDF_StructElement_Attr_GetCount"] = createExportWrapper("FPDF_StructElement_Attr_GetCount", 1);
		Module["_FPDF_StructElement_Attr_GetName"] = createExportWrapper("FPDF_StructElement_Attr_GetName", 5);
		Module["_FPDF_StructElement_Attr_GetValue"] = createExportWrapper("FPDF_StructElement_Attr_GetValue", 2);
		Module["_FPDF_StructElement_Attr_GetType"] = createExportWrapper("FPDF_StructElement_Attr_GetType", 1);
		Module["_FPDF_StructElement_Attr_GetBooleanValue"] = createExportWrapper("FPDF_StructElement_Attr_GetBooleanValue", 2);
		Module["_FPDF_StructElement_Attr_GetNumberValue"] = createExportWrapper("FPDF_StructElement_Attr_GetNumberValue", 2);
		Module["_FPDF_StructElement_Attr_GetStringValue"] = createExportWrapper("FPDF_StructElement_Attr_GetStringValue", 4);
		Module["_FPDF_StructElement_Attr_GetBlobValue"] = createExportWrapper("FPDF_StructElement_Attr_GetBlobValue", 4);
		Module["_FPDF_StructElement_Attr_CountChildren"] = createExportWrapper("FPDF_StructElement_Attr_CountChildren", 1);
		Module["_FPDF_StructElement_Attr_GetChildAtIndex"] = createExportWrapper("FPDF_StructElement_Attr_GetChildAtIndex", 2);
		Module["_FPDF_StructElement_GetMarkedContentIdCount"] = createExportWrapper("FPDF_StructElement_GetMarkedContentIdCount", 1);
		Module["_FPDF_StructElement_GetMarkedContentIdAtIndex"] = createExportWrapper("FPDF_StructElement_GetMarkedContentIdAtIndex", 2);
		Module["_FPDF_AddInstalledFont"] = createExportWrapper("FPDF_AddInstalledFont", 3);
		Module["_FPDF_SetSystemFontInfo"] = createExportWrapper("FPDF_SetSystemFontInfo", 1);
		Module["_FPDF_GetDefaultTTFMap"] = createExportWrapper("FPDF_GetDefaultTTFMap", 0);
		Module["_FPDF_GetDefaultTTFMapCount"] = createExportWrapper("FPDF_GetDefaultTTFMapCount", 0);
		Module["_FPDF_GetDefaultTTFMapEntry"] = createExportWrapper("FPDF_GetDefaultTTFMapEntry", 1);
		Module["_FPDF_GetDefaultSystemFontInfo"] = createExportWrapper("FPDF_GetDefaultSystemFontInfo", 0);
		Module["_FPDF_FreeDefaultSystemFontInfo"] = createExportWrapper("FPDF_FreeDefaultSystemFontInfo", 1);
		Module["_FPDFText_LoadPage"] = createExportWrapper("FPDFText_LoadPage", 1);
		Module["_FPDFText_ClosePage"] = createExportWrapper("FPDFText_ClosePage", 1);
		Module["_FPDFText_CountChars"] = createExportWrapper("FPDFText_CountChars", 1);
		Module["_FPDFText_GetUnicode"] = createExportWrapper("FPDFText_GetUnicode", 2);
		Module["_FPDFText_GetTextObject"] = createExportWrapper("FPDFText_GetTextObject", 2);
		Module["_FPDFText_IsGenerated"] = createExportWrapper("FPDFText_IsGenerated", 2);
		Module["_FPDFText_IsHyphen"] = createExportWrapper("FPDFText_IsHyphen", 2);
		Module["_FPDFText_HasUnicodeMapError"] = createExportWrapper("FPDFText_HasUnicodeMapError", 2);
		Module["_FPDFText_GetFontSize"] = createExportWrapper("FPDFText_GetFontSize", 2);
		Module["_FPDFText_GetFontInfo"] = createExportWrapper("FPDFText_GetFontInfo", 5);
		Module["_FPDFText_GetFontWeight"] = createExportWrapper("FPDFText_GetFontWeight", 2);
		Module["_FPDFText_GetFillColor"] = createExportWrapper("FPDFText_GetFillColor", 6);
		Module["_FPDFText_GetStrokeColor"] = createExportWrapper("FPDFText_GetStrokeColor", 6);
		Module["_FPDFText_GetCharAngle"] = createExportWrapper("FPDFText_GetCharAngle", 2);
		Module["_FPDFText_GetCharBox"] = createExportWrapper("FPDFText_GetCharBox", 6);
		Module["_FPDFText_GetLooseCharBox"] = createExportWrapper("FPDFText_GetLooseCharBox", 3);
		Module["_FPDFText_GetMatrix"] = createExportWrapper("FPDFText_GetMatrix", 3);
		Module["_FPDFText_GetCharOrigin"] = createExportWrapper("FPDFText_GetCharOrigin", 4);
		Module["_FPDFText_GetCharIndexAtPos"] = createExportWrapper("FPDFText_GetCharIndexAtPos", 5);
		Module["_FPDFText_GetText"] = createExportWrapper("FPDFText_GetText", 4);
		Module["_FPDFText_CountRects"] = createExportWrapper("FPDFText_CountRects", 3);
		Module["_FPDFText_GetRect"] = createExportWrapper("FPDFText_GetRect", 6);
		Module["_FPDFText_GetBoundedText"] = createExportWrapper("FPDFText_GetBoundedText", 7);
		Module["_FPDFText_FindStart"] = createExportWrapper("FPDFText_FindStart", 4);
		Module["_FPDFText_FindNext"] = createExportWrapper("FPDFText_FindNext", 1);
		Module["_FPDFText_FindPrev"] = createExportWrapper("FPDFText_FindPrev", 1);
		Module["_FPDFText_GetSchResultIndex"] = createExportWrapper("FPDFText_GetSchResultIndex", 1);
		Module["_FPDFText_GetSchCount"] = createExportWrapper("FPDFText_GetSchCount", 1);
		Module["_FPDFText_FindClose"] = createExportWrapper("FPDFText_FindClose", 1);
		Module["_FPDFLink_LoadWebLinks"] = createExportWrapper("FPDFLink_LoadWebLinks", 1);
		Module["_FPDFLink_CountWebLinks"] = createExportWrapper("FPDFLink_CountWebLinks", 1);
		Module["_FPDFLink_GetURL"] = createExportWrapper("FPDFLink_GetURL", 4);
		Module["_FPDFLink_CountRects"] = createExportWrapper("FPDFLink_CountRects", 2);
		Module["_FPDFLink_GetRect"] = createExportWrapper("FPDFLink_GetRect", 7);
		Module["_FPDFLink_GetTextRange"] = createExportWrapper("FPDFLink_GetTextRange", 4);
		Module["_FPDFLink_CloseWebLinks"] = createExportWrapper("FPDFLink_CloseWebLinks", 1);
		Module["_FPDFPage_GetDecodedThumbnailData"] = createExportWrapper("FPDFPage_GetDecodedThumbnailData", 3);
		Module["_FPDFPage_GetRawThumbnailData"] = createExportWrapper("FPDFPage_GetRawThumbnailData", 3);
		Module["_FPDFPage_GetThumbnailAsBitmap"] = createExportWrapper("FPDFPage_GetThumbnailAsBitmap", 1);
		Module["_FPDFPage_SetMediaBox"] = createExportWrapper("FPDFPage_SetMediaBox", 5);
		Module["_FPDFPage_SetCropBox"] = createExportWrapper("FPDFPage_SetCropBox", 5);
		Module["_FPDFPage_SetBleedBox"] = createExportWrapper("FPDFPage_SetBleedBox", 5);
		Module["_FPDFPage_SetTrimBox"] = createExportWrapper("FPDFPage_SetTrimBox", 5);
		Module["_FPDFPage_SetArtBox"] = createExportWrapper("FPDFPage_SetArtBox", 5);
		Module["_FPDFPage_GetMediaBox"] = createExportWrapper("FPDFPage_GetMediaBox", 5);
		Module["_FPDFPage_GetCropBox"] = createExportWrapper("FPDFPage_GetCropBox", 5);
		Module["_FPDFPage_GetBleedBox"] = createExportWrapper("FPDFPage_GetBleedBox", 5);
		Module["_FPDFPage_GetTrimBox"] = createExportWrapper("FPDFPage_GetTrimBox", 5);
		Module["_FPDFPage_GetArtBox"] = createExportWrapper("FPDFPage_GetArtBox", 5);
		Module["_FPDFPage_TransFormWithClip"] = createExportWrapper("FPDFPage_TransFormWithClip", 3);
		Module["_FPDFPageObj_TransformClipPath"] = createExportWrapper("FPDFPageObj_TransformClipPath", 7);
		Module["_FPDFPageObj_GetClipPath"] = createExportWrapper("FPDFPageObj_GetClipPath", 1);
		Module["_FPDFClipPath_CountPaths"] = createExportWrapper("FPDFClipPath_CountPaths", 1);
		Module["_FPDFClipPath_CountPathSegments"] = createExportWrapper("FPDFClipPath_CountPathSegments", 2);
		Module["_FPDFClipPath_GetPathSegment"] = createExportWrapper("FPDFClipPath_GetPathSegment", 3);
		Module["_FPDF_CreateClipPath"] = createExportWrapper("FPDF_CreateClipPath", 4);
		Module["_FPDF_DestroyClipPath"] = createExportWrapper("FPDF_DestroyClipPath", 1);
		Module["_FPDFPage_InsertClipPath"] = createExportWrapper("FPDFPage_InsertClipPath", 2);
		Module["_FPDF_InitLibrary"] = createExportWrapper("FPDF_InitLibrary", 0);
		Module["_FPDF_DestroyLibrary"] = createExportWrapper("FPDF_DestroyLibrary", 0);
		Module["_FPDF_SetSandBoxPolicy"] = createExportWrapper("FPDF_SetSandBoxPolicy", 2);
		Module["_FPDF_LoadDocument"] = createExportWrapper("FPDF_LoadDocument", 2);
		Module["_FPDF_GetFormType"] = createExportWrapper("FPDF_GetFormType", 1);
		Module["_FPDF_LoadXFA"] = createExportWrapper("FPDF_LoadXFA", 1);
		Module["_FPDF_LoadMemDocument"] = createExportWrapper("FPDF_LoadMemDocument", 3);
		Module["_FPDF_LoadMemDocument64"] = createExportWrapper("FPDF_LoadMemDocument64", 3);
		Module["_FPDF_LoadCustomDocument"] = createExportWrapper("FPDF_LoadCustomDocument", 2);
		Module["_FPDF_GetFileVersion"] = createExportWrapper("FPDF_GetFileVersion", 2);
		Module["_FPDF_DocumentHasValidCrossReferenceTable"] = createExportWrapper("FPDF_DocumentHasValidCrossReferenceTable", 1);
		Module["_FPDF_GetDocPermissions"] = createExportWrapper("FPDF_GetDocPermissions", 1);
		Module["_FPDF_GetDocUserPermissions"] = createExportWrapper("FPDF_GetDocUserPermissions", 1);
		Module["_FPDF_GetSecurityHandlerRevision"] = createExportWrapper("FPDF_GetSecurityHandlerRevision", 1);
		Module["_EPDF_SetEncryption"] = createExportWrapper("EPDF_SetEncryption", 4);
		Module["_EPDF_RemoveEncryption"] = createExportWrapper("EPDF_RemoveEncryption", 1);
		Module["_EPDF_UnlockOwnerPermissions"] = createExportWrapper("EPDF_UnlockOwnerPermissions", 2);
		Module["_EPDF_IsEncrypted"] = createExportWrapper("EPDF_IsEncrypted", 1);
		Module["_EPDF_IsOwnerUnlocked"] = createExportWrapper("EPDF_IsOwnerUnlocked", 1);
		Module["_FPDF_GetPageCount"] = createExportWrapper("FPDF_GetPageCount", 1);
		Module["_FPDF_LoadPage"] = createExportWrapper("FPDF_LoadPage", 2);
		Module["_EPDFDoc_LoadPageByObjectNumber"] = createExportWrapper("EPDFDoc_LoadPageByObjectNumber", 2);
		Module["_EPDFDoc_GetPageObjectNumberByIndex"] = createExportWrapper("EPDFDoc_GetPageObjectNumberByIndex", 2);
		Module["_EPDFPage_GetObjectNumber"] = createExportWrapper("EPDFPage_GetObjectNumber", 1);
		Module["_FPDF_GetPageWidthF"] = createExportWrapper("FPDF_GetPageWidthF", 1);
		Module["_FPDF_GetPageWidth"] = createExportWrapper("FPDF_GetPageWidth", 1);
		Module["_FPDF_GetPageHeightF"] = createExportWrapper("FPDF_GetPageHeightF", 1);
		Module["_FPDF_GetPageHeight"] = createExportWrapper("FPDF_GetPageHeight", 1);
		Module["_FPDF_GetPageBoundingBox"] = createExportWrapper("FPDF_GetPageBoundingBox", 2);
		Module["_FPDF_RenderPageBitmap"] = createExportWrapper("FPDF_RenderPageBitmap", 8);
		Module["_FPDF_RenderPageBitmapWithMatrix"] = createExportWrapper("FPDF_RenderPageBitmapWithMatrix", 5);
		Module["_EPDF_RenderAnnotBitmap"] = createExportWrapper("EPDF_RenderAnnotBitmap", 6);
		Module["_EPDF_RenderAnnotBitmapUnrotated"] = createExportWrapper("EPDF_RenderAnnotBitmapUnrotated", 6);
		Module["_FPDF_ClosePage"] = createExportWrapper("FPDF_ClosePage", 1);
		Module["_FPDF_CloseDocument"] = createExportWrapper("FPDF_CloseDocument", 1);
		Module["_FPDF_GetLastError"] = createExportWrapper("FPDF_GetLastError", 0);
		Module["_FPDF_DeviceToPage"] = createExportWrapper("FPDF_DeviceToPage", 10);
		Module["_FPDF_PageToDevice"] = createExportWrapper("FPDF_PageToDevice", 10);
		Module["_FPDFBitmap_Create"] = createExportWrapper("FPDFBitmap_Create", 3);
		Module["_FPDFBitmap_CreateEx"] = createExportWrapper("FPDFBitmap_CreateEx", 5);
		Module["_FPDFBitmap_GetFormat"] = createExportWrapper("FPDFBitmap_GetFormat", 1);
		Module["_FPDFBitmap_FillRect"] = createExportWrapper("FPDFBitmap_FillRect", 6);
		Module["_FPDFBitmap_GetBuffer"] = createExportWrapper("FPDFBitmap_GetBuffer", 1);
		Module["_FPDFBitmap_GetWidth"] = createExportWrapper("FPDFBitmap_GetWidth", 1);
		Module["_FPDFBitmap_GetHeight"] = createExportWrapper("FPDFBitmap_GetHeight", 1);
		Module["_FPDFBitmap_GetStride"] = createExportWrapper("FPDFBitmap_GetStride", 1);
		Module["_FPDFBitmap_Destroy"] = createExportWrapper("FPDFBitmap_Destroy", 1);
		Module["_FPDF_GetPageSizeByIndexF"] = createExportWrapper("FPDF_GetPageSizeByIndexF", 3);
		Module["_EPDF_GetPageRotationByIndex"] = createExportWrapper("EPDF_GetPageRotationByIndex", 2);
		Module["_EPDF_GetPageBoxByIndex"] = createExportWrapper("EPDF_GetPageBoxByIndex", 4);
		Module["_EPDF_GetPageSizeByIndexNormalized"] = createExportWrapper("EPDF_GetPageSizeByIndexNormalized", 3);
		Module["_EPDF_LoadPageNormalized"] = createExportWrapper("EPDF_LoadPageNormalized", 3);
		Module["_FPDF_GetPageSizeByIndex"] = createExportWrapper("FPDF_GetPageSizeByIndex", 4);
		Module["_FPDF_VIEWERREF_GetPrintScaling"] = createExportWrapper("FPDF_VIEWERREF_GetPrintScaling", 1);
		Module["_FPDF_VIEWERREF_GetNumCopies"] = createExportWrapper("FPDF_VIEWERREF_GetNumCopies", 1);
		Module["_FPDF_VIEWERREF_GetPrintPageRange"] = createExportWrapper("FPDF_VIEWERREF_GetPrintPageRange", 1);
		Module["_FPDF_VIEWERREF_GetPrintPageRangeCount"] = createExportWrapper("FPDF_VIEWERREF_GetPrintPageRangeCount", 1);
		Module["_FPDF_VIEWERREF_GetPrintPageRangeElement"] = createExportWrapper("FPDF_VIEWERREF_GetPrintPageRangeElement", 2);
		Module["_FPDF_VIEWERREF_GetDuplex"] = createExportWrapper("FPDF_VIEWERREF_GetDuplex", 1);
		Module["_FPDF_VIEWERREF_GetName"] = createExportWrapper("FPDF_VIEWERREF_GetName", 4);
		Module["_FPDF_CountNamedDests"] = createExportWrapper("FPDF_CountNamedDests", 1);
		Module["_FPDF_GetNamedDestByName"] = createExportWrapper("FPDF_GetNamedDestByName", 2);
		Module["_FPDF_GetNamedDest"] = createExportWrapper("FPDF_GetNamedDest", 4);
		Module["_FPDF_GetXFAPacketCount"] = createExportWrapper("FPDF_GetXFAPacketCount", 1);
		Module["_FPDF_GetXFAPacketName"] = createExportWrapper("FPDF_GetXFAPacketName", 4);
		Module["_FPDF_GetXFAPacketContent"] = createExportWrapper("FPDF_GetXFAPacketContent", 5);
		Module["_FPDF_GetTrailerEnds"] = createExportWrapper("FPDF_GetTrailerEnds", 3);
		var _strerror = createExportWrapper("strerror", 1);
		var _fflush = createExportWrapper("fflush", 1);
		var _emscripten_builtin_memalign = createExportWrapper("emscripten_builtin_memalign", 2);
		var _setThrew = createExportWrapper("setThrew", 2);
		var _emscripten_stack_init = () => (_emscripten_stack_init = wasmExports["emscripten_stack_init"])();
		var _emscripten_stack_get_end = () => (_emscripten_stack_get_end = wasmExports["emscripten_stack_get_end"])();
		var __emscripten_stack_restore = (a0) => (__emscripten_stack_restore = wasmExports["_emscripten_stack_restore"])(a0);
		var __emscripten_stack_alloc = (a0) => (__emscripten_stack_alloc = wasmExports["_emscripten_stack_alloc"])(a0);
		var _emscripten_stack_get_current = () => (_emscripten_stack_get_current = wasmExports["emscripten_stack_get_current"])();
		Module["dynCall_j"] = createExportWrapper("dynCall_j", 1);
		Module["dynCall_ji"] = createExportWrapper("dynCall_ji", 2);
		Module["dynCall_iiij"] = createExportWrapper("dynCall_iiij", 5);
		Module["dynCall_jji"] = createExportWrapper("dynCall_jji", 4);
		Module["dynCall_iji"] = createExportWrapper("dynCall_iji", 4);
		Module["dynCall_viijii"] = createExportWrapper("dynCall_viijii", 7);
		Module["dynCall_jij"] = createExportWrapper("dynCall_jij", 4);
		Module["dynCall_iij"] = createExportWrapper("dynCall_iij", 4);
		Module["dynCall_iiji"] = createExportWrapper("dynCall_iiji", 5);
		Module["dynCall_jiji"] = createExportWrapper("dynCall_jiji", 5);
		Module["dynCall_iiiiij"] = createExportWrapper("dynCall_iiiiij", 7);
		Module["dynCall_iiiiijj"] = createExportWrapper("dynCall_iiiiijj", 9);
		Module["dynCall_iiiiiijj"] = createExportWrapper("dynCall_iiiiiijj", 10);
		Module["dynCall_viji"] = createExportWrapper("dynCall_viji", 5);
		function invoke_viii(index, a1, a2, a3) {
			var sp = stackSave();
			try {
				getWasmTableEntry(index)(a1, a2, a3);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_ii(index, a1) {
			var sp = stackSave();
			try {
				return getWasmTableEntry(index)(a1);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_iii(index, a1, a2) {
			var sp = stackSave();
			try {
				return getWasmTableEntry(index)(a1, a2);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_iiii(index, a1, a2, a3) {
			var sp = stackSave();
			try {
				return getWasmTableEntry(index)(a1, a2, a3);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_iiiii(index, a1, a2, a3, a4) {
			var sp = stackSave();
			try {
				return getWasmTableEntry(index)(a1, a2, a3, a4);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_vii(index, a1, a2) {
			var sp = stackSave();
			try {
				getWasmTableEntry(index)(a1, a2);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_vi(index, a1) {
			var sp = stackSave();
			try {
				getWasmTableEntry(index)(a1);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_v(index) {
			var sp = stackSave();
			try {
				getWasmTableEntry(index)();
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_viiii(index, a1, a2, a3, a4) {
			var sp = stackSave();
			try {
				getWasmTableEntry(index)(a1, a2, a3, a4);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		function invoke_viiiiiiiii(index, a1, a2, a3, a4, a5, a6, a7, a8, a9) {
			var sp = stackSave();
			try {
				getWasmTableEntry(index)(a1, a2, a3, a4, a5, a6, a7, a8, a9);
			} catch (e) {
				stackRestore(sp);
				if (e !== e + 0) throw e;
				_setThrew(1, 0);
			}
		}
		Module["wasmExports"] = wasmExports;
		Module["ccall"] = ccall;
		Module["cwrap"] = cwrap;
		Module["addFunction"] = addFunction;
		Module["removeFunction"] = removeFunction;
		Module["setValue"] = setValue;
		Module["getValue"] = getValue;
		Module["UTF8ToString"] = UTF8ToString;
		Module["stringToUTF8"] = stringToUTF8;
		Module["UTF16ToString"] = UTF16ToString;
		Module["stringToUTF16"] = stringToUTF16;
		[
			"writeI53ToI64",
			"writeI53ToI64Clamped",
			"writeI53ToI64Signaling",
			"writeI53ToU64Clamped",
			"writeI53ToU64Signaling",
			"readI53FromI64",
			"readI53FromU64",
			"convertI32PairToI53",
			"convertU32PairToI53",
			"getTempRet0",
			"setTempRet0",
			"exitJS",
			"inetPton4",
			"inetNtop4",
			"inetPton6",
			"inetNtop6",
			"readSockaddr",
			"writeSockaddr",
			"emscriptenLog",
			"readEmAsmArgs",
			"jstoi_q",
			"listenOnce",
			"autoResumeAudioContext",
			"dynCallLegacy",
			"getDynCaller",
			"dynCall",
			"handleException",
			"keepRuntimeAlive",
			"runtimeKeepalivePush",
			"runtimeKeepalivePop",
			"callUserCallback",
			"maybeExit",
			"asmjsMangle",
			"HandleAllocator",
			"getNativeTypeSize",
			"STACK_SIZE",
			"STACK_ALIGN",
			"POINTER_SIZE",
			"ASSERTIONS",
			"reallyNegative",
			"unSign",
			"strLen",
			"reSign",
			"formatString",
			"intArrayToString",
			"AsciiToString",
			"lengthBytesUTF16",
			"UTF32ToString",
			"stringToUTF32",
			"lengthBytesUTF32",
			"stringToNewUTF8",
			"registerKeyEventCallback",
			"maybeCStringToJsString",
			"findEventTarget",
			"getBoundingClientRect",
			"fillMouseEventData",
			"registerMouseEventCallback",
			"registerWheelEventCallback",
			"registerUiEventCallback",
			"registerFocusEventCallback",
			"fillDeviceOrientationEventData",
			"registerDeviceOrientationEventCallback",
			"fillDeviceMotionEventData",
			"registerDeviceMotionEventCallback",
			"screenOrientation",
			"fillOrientationChangeEventData",
			"registerOrientationChangeEventCallback",
			"fillFullscreenChangeEventData",
			"registerFullscreenChangeEventCallback",
			"JSEvents_requestFullscreen",
			"JSEvents_resizeCanvasForFullscreen",
			"registerRestoreOldStyle",
			"hideEverythingExceptGivenElement",
			"restoreHiddenElements",
			"setLetterbox",
			"softFullscreenResizeWebGLRenderTarget",
			"doRequestFullscreen",
			"fillPointerlockChangeEventData",
			"registerPointerlockChangeEventCallback",
			"registerPointerlockErrorEventCallback",
			"requestPointerLock",
			"fillVisibilityChangeEventData",
			"registerVisibilityChangeEventCallback",
			"registerTouchEventCallback",
			"fillGamepadEventData",
			"registerGamepadEventCallback",
			"registerBeforeUnloadEventCallback",
			"fillBatteryEventData",
			"battery",
			"registerBatteryEventCallback",
			"setCanvasElementSize",
			"getCanvasElementSize",
			"jsStackTrace",
			"getCallstack",
			"convertPCtoSourceLocation",
			"checkWasiClock",
			"wasiRightsToMuslOFlags",
			"wasiOFlagsToMuslOFlags",
			"createDyncallWrapper",
			"safeSetTimeout",
			"setImmediateWrapped",
			"clearImmediateWrapped",
			"polyfillSetImmediate",
			"registerPostMainLoop",
			"registerPreMainLoop",
			"getPromise",
			"makePromise",
			"idsToPromises",
			"makePromiseCallback",
			"ExceptionInfo",
			"findMatchingCatch",
			"Browser_asyncPrepareDataCounter",
			"safeRequestAnimationFrame",
			"arraySum",
			"addDays",
			"getSocketFromFD",
			"getSocketAddress",
			"FS_unlink",
			"FS_mkdirTree",
			"_setNetworkCallback",
			"heapObjectForWebGLType",
			"toTypedArrayIndex",
			"webgl_enable_ANGLE_instanced_arrays",
			"webgl_enable_OES_vertex_array_object",
			"webgl_enable_WEBGL_draw_buffers",
			"webgl_enable_WEBGL_multi_draw",
			"webgl_enable_EXT_polygon_offset_clamp",
			"webgl_enable_EXT_clip_control",
			"webgl_enable_WEBGL_polygon_mode",
			"emscriptenWebGLGet",
			"computeUnpackAlignedImageSize",
			"colorChannelsInGlTextureFormat",
			"emscriptenWebGLGetTexPixelData",
			"emscriptenWebGLGetUniform",
			"webglGetUniformLocation",
			"webglPrepareUniformLocationsBeforeFirstUse",
			"webglGetLeftBracePos",
			"emscriptenWebGLGetVertexAttrib",
			"__glGetActiveAttribOrUniform",
			"writeGLArray",
			"registerWebGlEventCallback",
			"runAndAbortIfError",
			"ALLOC_NORMAL",
			"ALLOC_STACK",
			"allocate",
			"writeStringToMemory",
			"writeAsciiToMemory",
			"setErrNo",
			"demangle",
			"stackTrace"
		].forEach(missingLibrarySymbol);
		[
			"run",
			"addOnPreRun",
			"addOnInit",
			"addOnPreMain",
			"addOnExit",
			"addOnPostRun",
			"addRunDependency",
			"removeRunDependency",
			"out",
			"err",
			"callMain",
			"abort",
			"wasmMemory",
			"writeStackCookie",
			"checkStackCookie",
			"convertI32PairToI53Checked",
			"stackSave",
			"stackRestore",
			"stackAlloc",
			"ptrToString",
			"zeroMemory",
			"getHeapMax",
			"growMemory",
			"ENV",
			"ERRNO_CODES",
			"strError",
			"DNS",
			"Protocols",
			"Sockets",
			"initRandomFill",
			"randomFill",
			"timers",
			"warnOnce",
			"readEmAsmArgsArray",
			"jstoi_s",
			"getExecutableName",
			"asyncLoad",
			"alignMemory",
			"mmapAlloc",
			"wasmTable",
			"noExitRuntime",
			"getCFunc",
			"uleb128Encode",
			"sigToWasmTypes",
			"generateFuncType",
			"convertJsFunctionToWasm",
			"freeTableIndexes",
			"functionsInTableMap",
			"getEmptyTableSlot",
			"updateTableMap",
			"getFunctionAddress",
			"PATH",
			"PATH_FS",
			"UTF8Decoder",
			"UTF8ArrayToString",
			"stringToUTF8Array",
			"lengthBytesUTF8",
			"intArrayFromString",
			"stringToAscii",
			"UTF16Decoder",
			"stringToUTF8OnStack",
			"writeArrayToMemory",
			"JSEvents",
			"specialHTMLTargets",
			"findCanvasEventTarget",
			"currentFullscreenStrategy",
			"restoreOldWindowedStyle",
			"UNWIND_CACHE",
			"ExitStatus",
			"getEnvStrings",
			"doReadv",
			"doWritev",
			"promiseMap",
			"uncaughtExceptionCount",
			"exceptionLast",
			"exceptionCaught",
			"Browser",
			"getPreloadedImageData__data",
			"wget",
			"MONTH_DAYS_REGULAR",
			"MONTH_DAYS_LEAP",
			"MONTH_DAYS_REGULAR_CUMULATIVE",
			"MONTH_DAYS_LEAP_CUMULATIVE",
			"isLeapYear",
			"ydayFromDate",
			"SYSCALLS",
			"preloadPlugins",
			"FS_createPreloadedFile",
			"FS_modeStringToFlags",
			"FS_getMode",
			"FS_stdin_getChar_buffer",
			"FS_stdin_getChar",
			"FS_createPath",
			"FS_createDevice",
			"FS_readFile",
			"FS",
			"FS_createDataFile",
			"FS_createLazyFile",
			"MEMFS",
			"TTY",
			"PIPEFS",
			"SOCKFS",
			"tempFixedLengthArray",
			"miniTempWebGLFloatBuffers",
			"miniTempWebGLIntBuffers",
			"GL",
			"AL",
			"GLUT",
			"EGL",
			"GLEW",
			"IDBStore",
			"SDL",
			"SDL_gfx",
			"allocateUTF8",
			"allocateUTF8OnStack",
			"print",
			"printErr"
		].forEach(unexportedRuntimeSymbol);
		var calledRun;
		var calledPrerun;
		dependenciesFulfilled = function runCaller() {
			if (!calledRun) run();
			if (!calledRun) dependenciesFulfilled = runCaller;
		};
		function stackCheckInit() {
			_emscripten_stack_init();
			writeStackCookie();
		}
		function run() {
			if (runDependencies > 0) return;
			stackCheckInit();
			if (!calledPrerun) {
				calledPrerun = 1;
				preRun();
				if (runDependencies > 0) return;
			}
			function doRun() {
				if (calledRun) return;
				calledRun = 1;
				Module["calledRun"] = 1;
				if (ABORT) return;
				initRuntime();
				readyPromiseResolve(Module);
				Module["onRuntimeInitialized"]?.();
				assert(!Module["_main"], "compiled without a main, but one is present. if you added it from JS, use Module[\"onRuntimeInitialized\"]");
				postRun();
			}
			if (Module["setStatus"]) {
				Module["setStatus"]("Running...");
				setTimeout(() => {
					setTimeout(() => Module["setStatus"](""), 1);
					doRun();
				}, 1);
			} else doRun();
			checkStackCookie();
		}
		if (Module["preInit"]) {
			if (typeof Module["preInit"] == "function") Module["preInit"] = [Module["preInit"]];
			while (Module["preInit"].length > 0) Module["preInit"].pop()();
		}
		run();
		moduleRtn = readyPromise;
		for (const prop of Object.keys(Module)) if (!(prop in moduleArg)) Object.defineProperty(moduleArg, prop, {
			configurable: true,
			get() {
				abort(`Access to module property ('${prop}') is no longer possible via the module constructor argument; Instead, use the result of the module constructor.`);
			}
		});
		return moduleRtn;
	});
})();
var functions = {
	EPDF_GetMetaKeyCount: [["number", "boolean"], "number"],
	EPDF_GetMetaKeyName: [[
		"number",
		"number",
		"boolean",
		"number",
		"number"
	], "number"],
	EPDF_GetMetaTrapped: [["number"], "number"],
	EPDF_GetPageBoxByIndex: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDF_GetPageRotationByIndex: [["number", "number"], "number"],
	EPDF_GetPageSizeByIndexNormalized: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDF_HasMetaText: [["number", "string"], "boolean"],
	EPDF_IsEncrypted: [["number"], "boolean"],
	EPDF_IsOwnerUnlocked: [["number"], "boolean"],
	EPDF_LoadPageNormalized: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDF_PNG_EncodeRGBA: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	EPDF_RemoveEncryption: [["number"], "boolean"],
	EPDF_RenderAnnotBitmap: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDF_RenderAnnotBitmapUnrotated: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDF_SetEncryption: [[
		"number",
		"string",
		"string",
		"number"
	], "boolean"],
	EPDF_SetMetaText: [[
		"number",
		"string",
		"number"
	], "boolean"],
	EPDF_SetMetaTrapped: [["number", "number"], "boolean"],
	EPDF_UnlockOwnerPermissions: [["number", "string"], "boolean"],
	EPDFAction_CreateGoTo: [["number", "number"], "number"],
	EPDFAction_CreateGoToNamed: [["number", "string"], "number"],
	EPDFAction_CreateLaunch: [["number", "number"], "number"],
	EPDFAction_CreateRemoteGoToByName: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAction_CreateRemoteGoToDest: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAction_CreateURI: [["number", "string"], "number"],
	EPDFAnnot_ApplyRedaction: [["number", "number"], "boolean"],
	EPDFAnnot_ClearBorderEffect: [["number"], "boolean"],
	EPDFAnnot_ClearColor: [["number", "number"], "boolean"],
	EPDFAnnot_ClearMKColor: [["number", "number"], "boolean"],
	EPDFAnnot_ClearRectangleDifferences: [["number"], "boolean"],
	EPDFAnnot_ExportAppearanceAsDocument: [["number"], "number"],
	EPDFAnnot_ExportMultipleAppearancesAsDocument: [["number", "number"], "number"],
	EPDFAnnot_Flatten: [["number", "number"], "boolean"],
	EPDFAnnot_GenerateAppearance: [["number"], "boolean"],
	EPDFAnnot_GenerateAppearanceWithBlend: [["number", "number"], "boolean"],
	EPDFAnnot_GenerateFormFieldAP: [["number"], "boolean"],
	EPDFAnnot_GetAPMatrix: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_GetAvailableAppearanceModes: [["number"], "number"],
	EPDFAnnot_GetBlendMode: [["number"], "number"],
	EPDFAnnot_GetBorderDashPattern: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_GetBorderDashPatternCount: [["number"], "number"],
	EPDFAnnot_GetBorderEffect: [["number", "number"], "boolean"],
	EPDFAnnot_GetBorderStyle: [["number", "number"], "number"],
	EPDFAnnot_GetButtonExportValue: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAnnot_GetCalloutLine: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAnnot_GetCalloutLineCount: [["number"], "number"],
	EPDFAnnot_GetColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_GetDefaultAppearance: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_GetExtendedRotation: [["number", "number"], "boolean"],
	EPDFAnnot_GetFormFieldObjectNumber: [["number", "number"], "number"],
	EPDFAnnot_GetFormFieldRawValue: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	EPDFAnnot_GetIntent: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAnnot_GetLineEndings: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_GetMKColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_GetName: [["number"], "number"],
	EPDFAnnot_GetObjectNumber: [["number"], "number"],
	EPDFAnnot_GetOpacity: [["number", "number"], "boolean"],
	EPDFAnnot_GetOverlayText: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAnnot_GetOverlayTextRepeat: [["number"], "boolean"],
	EPDFAnnot_GetRect: [["number", "number"], "boolean"],
	EPDFAnnot_GetRectangleDifferences: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_GetReplyType: [["number"], "number"],
	EPDFAnnot_GetRichContent: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAnnot_GetRotate: [["number", "number"], "boolean"],
	EPDFAnnot_GetTextAlignment: [["number"], "number"],
	EPDFAnnot_GetUnrotatedRect: [["number", "number"], "boolean"],
	EPDFAnnot_GetVerticalAlignment: [["number"], "number"],
	EPDFAnnot_HasAppearanceStream: [["number", "number"], "boolean"],
	EPDFAnnot_SetAction: [["number", "number"], "boolean"],
	EPDFAnnot_SetAPMatrix: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetAppearanceFromPage: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetBorderDashPattern: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetBorderEffect: [["number", "number"], "boolean"],
	EPDFAnnot_SetBorderStyle: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetCalloutLine: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetDefaultAppearance: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetExtendedRotation: [["number", "number"], "boolean"],
	EPDFAnnot_SetFormFieldName: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetFormFieldOptions: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetFormFieldValue: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetIntent: [["number", "string"], "boolean"],
	EPDFAnnot_SetLine: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetLineEndings: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetLinkedAnnot: [[
		"number",
		"string",
		"number"
	], "boolean"],
	EPDFAnnot_SetMKColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetName: [["number", "number"], "boolean"],
	EPDFAnnot_SetNumberValue: [[
		"number",
		"string",
		"number"
	], "boolean"],
	EPDFAnnot_SetOpacity: [["number", "number"], "boolean"],
	EPDFAnnot_SetOverlayText: [["number", "number"], "boolean"],
	EPDFAnnot_SetOverlayTextRepeat: [["number", "boolean"], "boolean"],
	EPDFAnnot_SetRectangleDifferences: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_SetReplyType: [["number", "number"], "boolean"],
	EPDFAnnot_SetRotate: [["number", "number"], "boolean"],
	EPDFAnnot_SetTextAlignment: [["number", "number"], "boolean"],
	EPDFAnnot_SetUnrotatedRect: [["number", "number"], "boolean"],
	EPDFAnnot_SetVerticalAlignment: [["number", "number"], "boolean"],
	EPDFAnnot_SetVertices: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_ShareFormField: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFAnnot_UpdateAppearanceToRect: [["number", "number"], "boolean"],
	EPDFAttachment_GetDescription: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFAttachment_GetIntegerValue: [[
		"number",
		"string",
		"number"
	], "boolean"],
	EPDFAttachment_SetDescription: [["number", "number"], "boolean"],
	EPDFAttachment_SetSubtype: [["number", "string"], "boolean"],
	EPDFBookmark_AppendChild: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFBookmark_Clear: [["number"], "boolean"],
	EPDFBookmark_ClearTarget: [["number"], "boolean"],
	EPDFBookmark_Create: [["number", "number"], "number"],
	EPDFBookmark_Delete: [["number", "number"], "boolean"],
	EPDFBookmark_InsertAfter: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	EPDFBookmark_SetAction: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFBookmark_SetDest: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFBookmark_SetTitle: [["number", "number"], "boolean"],
	EPDFCatalog_GetLanguage: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFDest_CreateRemoteView: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	EPDFDest_CreateRemoteXYZ: [[
		"number",
		"number",
		"boolean",
		"number",
		"boolean",
		"number",
		"boolean",
		"number"
	], "number"],
	EPDFDest_CreateView: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	EPDFDest_CreateXYZ: [[
		"number",
		"boolean",
		"number",
		"boolean",
		"number",
		"boolean",
		"number"
	], "number"],
	EPDFDoc_GetPageObjectNumberByIndex: [["number", "number"], "number"],
	EPDFDoc_LoadPageByObjectNumber: [["number", "number"], "number"],
	EPDFImageObj_SetJpeg: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFImageObj_SetPng: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFNamedDest_Remove: [["number", "string"], "boolean"],
	EPDFNamedDest_SetDest: [[
		"number",
		"string",
		"number"
	], "boolean"],
	EPDFPage_ApplyRedactions: [["number"], "boolean"],
	EPDFPage_CreateAnnot: [["number", "number"], "number"],
	EPDFPage_CreateFormField: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	EPDFPage_GetAnnotByName: [["number", "number"], "number"],
	EPDFPage_GetAnnotByObjectNumber: [["number", "number"], "number"],
	EPDFPage_GetAnnotCountRaw: [["number", "number"], "number"],
	EPDFPage_GetAnnotRaw: [[
		"number",
		"number",
		"number"
	], "number"],
	EPDFPage_GetObjectNumber: [["number"], "number"],
	EPDFPage_MoveAnnots: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFPage_RemoveAnnot: [["number", "number"], "boolean"],
	EPDFPage_RemoveAnnotByName: [["number", "number"], "boolean"],
	EPDFPage_RemoveAnnotByObjectNumber: [["number", "number"], "boolean"],
	EPDFPage_RemoveAnnotRaw: [[
		"number",
		"number",
		"number"
	], "boolean"],
	EPDFText_RedactInQuads: [[
		"number",
		"number",
		"number",
		"boolean",
		"boolean"
	], "boolean"],
	EPDFText_RedactInRect: [[
		"number",
		"number",
		"boolean",
		"boolean"
	], "boolean"],
	FORM_CanRedo: [["number", "number"], "boolean"],
	FORM_CanUndo: [["number", "number"], "boolean"],
	FORM_DoDocumentAAction: [["number", "number"], null],
	FORM_DoDocumentJSAction: [["number"], null],
	FORM_DoDocumentOpenAction: [["number"], null],
	FORM_DoPageAAction: [[
		"number",
		"number",
		"number"
	], null],
	FORM_ForceToKillFocus: [["number"], "boolean"],
	FORM_GetFocusedAnnot: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_GetFocusedText: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FORM_GetSelectedText: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FORM_IsIndexSelected: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnAfterLoadPage: [["number", "number"], null],
	FORM_OnBeforeClosePage: [["number", "number"], null],
	FORM_OnChar: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnFocus: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnKeyDown: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnKeyUp: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnLButtonDoubleClick: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnLButtonDown: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnLButtonUp: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnMouseMove: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnMouseWheel: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnRButtonDown: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_OnRButtonUp: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FORM_Redo: [["number", "number"], "boolean"],
	FORM_ReplaceAndKeepSelection: [[
		"number",
		"number",
		"number"
	], null],
	FORM_ReplaceSelection: [[
		"number",
		"number",
		"number"
	], null],
	FORM_SelectAllText: [["number", "number"], "boolean"],
	FORM_SetFocusedAnnot: [["number", "number"], "boolean"],
	FORM_SetIndexSelected: [[
		"number",
		"number",
		"number",
		"boolean"
	], "boolean"],
	FORM_Undo: [["number", "number"], "boolean"],
	FPDF_AddInstalledFont: [[
		"number",
		"number",
		"number"
	], null],
	FPDF_CloseDocument: [["number"], null],
	FPDF_ClosePage: [["number"], null],
	FPDF_CloseXObject: [["number"], null],
	FPDF_CopyViewerPreferences: [["number", "number"], "boolean"],
	FPDF_CountNamedDests: [["number"], "number"],
	FPDF_CreateClipPath: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_CreateNewDocument: [[], "number"],
	FPDF_DestroyClipPath: [["number"], null],
	FPDF_DestroyLibrary: [[], null],
	FPDF_DeviceToPage: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_DocumentHasValidCrossReferenceTable: [["number"], "boolean"],
	FPDF_FFLDraw: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDF_FreeDefaultSystemFontInfo: [["number"], null],
	FPDF_GetDefaultSystemFontInfo: [[], "number"],
	FPDF_GetDefaultTTFMap: [[], "number"],
	FPDF_GetDefaultTTFMapCount: [[], "number"],
	FPDF_GetDefaultTTFMapEntry: [["number"], "number"],
	FPDF_GetDocPermissions: [["number"], "number"],
	FPDF_GetDocUserPermissions: [["number"], "number"],
	FPDF_GetFileIdentifier: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_GetFileVersion: [["number", "number"], "boolean"],
	FPDF_GetFormType: [["number"], "number"],
	FPDF_GetLastError: [[], "number"],
	FPDF_GetMetaText: [[
		"number",
		"string",
		"number",
		"number"
	], "number"],
	FPDF_GetNamedDest: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_GetNamedDestByName: [["number", "string"], "number"],
	FPDF_GetPageAAction: [["number", "number"], "number"],
	FPDF_GetPageBoundingBox: [["number", "number"], "boolean"],
	FPDF_GetPageCount: [["number"], "number"],
	FPDF_GetPageHeight: [["number"], "number"],
	FPDF_GetPageHeightF: [["number"], "number"],
	FPDF_GetPageLabel: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_GetPageSizeByIndex: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_GetPageSizeByIndexF: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_GetPageWidth: [["number"], "number"],
	FPDF_GetPageWidthF: [["number"], "number"],
	FPDF_GetSecurityHandlerRevision: [["number"], "number"],
	FPDF_GetSignatureCount: [["number"], "number"],
	FPDF_GetSignatureObject: [["number", "number"], "number"],
	FPDF_GetTrailerEnds: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_GetXFAPacketContent: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_GetXFAPacketCount: [["number"], "number"],
	FPDF_GetXFAPacketName: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_ImportNPagesToOne: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_ImportPages: [[
		"number",
		"number",
		"string",
		"number"
	], "boolean"],
	FPDF_ImportPagesByIndex: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_InitLibrary: [[], null],
	FPDF_InitLibraryWithConfig: [["number"], null],
	FPDF_LoadCustomDocument: [["number", "string"], "number"],
	FPDF_LoadDocument: [["number", "string"], "number"],
	FPDF_LoadMemDocument: [[
		"number",
		"number",
		"string"
	], "number"],
	FPDF_LoadMemDocument64: [[
		"number",
		"number",
		"string"
	], "number"],
	FPDF_LoadPage: [["number", "number"], "number"],
	FPDF_LoadXFA: [["number"], "boolean"],
	FPDF_MovePages: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_NewFormObjectFromXObject: [["number"], "number"],
	FPDF_NewXObjectFromPage: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_PageToDevice: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_RemoveFormFieldHighlight: [["number"], null],
	FPDF_RenderPage_Close: [["number"], null],
	FPDF_RenderPage_Continue: [["number", "number"], "number"],
	FPDF_RenderPageBitmap: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDF_RenderPageBitmap_Start: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_RenderPageBitmapWithColorScheme_Start: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDF_RenderPageBitmapWithMatrix: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDF_SaveAsCopy: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_SaveWithVersion: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_SetFormFieldHighlightAlpha: [["number", "number"], null],
	FPDF_SetFormFieldHighlightColor: [[
		"number",
		"number",
		"number"
	], null],
	FPDF_SetSandBoxPolicy: [["number", "boolean"], null],
	FPDF_SetSystemFontInfo: [["number"], null],
	FPDF_StructElement_Attr_CountChildren: [["number"], "number"],
	FPDF_StructElement_Attr_GetBlobValue: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_StructElement_Attr_GetBooleanValue: [["number", "number"], "boolean"],
	FPDF_StructElement_Attr_GetChildAtIndex: [["number", "number"], "number"],
	FPDF_StructElement_Attr_GetCount: [["number"], "number"],
	FPDF_StructElement_Attr_GetName: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_StructElement_Attr_GetNumberValue: [["number", "number"], "boolean"],
	FPDF_StructElement_Attr_GetStringValue: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDF_StructElement_Attr_GetType: [["number"], "number"],
	FPDF_StructElement_Attr_GetValue: [["number", "string"], "number"],
	FPDF_StructElement_CountChildren: [["number"], "number"],
	FPDF_StructElement_GetActualText: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_StructElement_GetAltText: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_StructElement_GetAttributeAtIndex: [["number", "number"], "number"],
	FPDF_StructElement_GetAttributeCount: [["number"], "number"],
	FPDF_StructElement_GetChildAtIndex: [["number", "number"], "number"],
	FPDF_StructElement_GetChildMarkedContentID: [["number", "number"], "number"],
	FPDF_StructElement_GetID: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_StructElement_GetLang: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_StructElement_GetMarkedContentID: [["number"], "number"],
	FPDF_StructElement_GetMarkedContentIdAtIndex: [["number", "number"], "number"],
	FPDF_StructElement_GetMarkedContentIdCount: [["number"], "number"],
	FPDF_StructElement_GetObjType: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_StructElement_GetParent: [["number"], "number"],
	FPDF_StructElement_GetStringAttribute: [[
		"number",
		"string",
		"number",
		"number"
	], "number"],
	FPDF_StructElement_GetTitle: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_StructElement_GetType: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDF_StructTree_Close: [["number"], null],
	FPDF_StructTree_CountChildren: [["number"], "number"],
	FPDF_StructTree_GetChildAtIndex: [["number", "number"], "number"],
	FPDF_StructTree_GetForPage: [["number"], "number"],
	FPDF_VIEWERREF_GetDuplex: [["number"], "number"],
	FPDF_VIEWERREF_GetName: [[
		"number",
		"string",
		"number",
		"number"
	], "number"],
	FPDF_VIEWERREF_GetNumCopies: [["number"], "number"],
	FPDF_VIEWERREF_GetPrintPageRange: [["number"], "number"],
	FPDF_VIEWERREF_GetPrintPageRangeCount: [["number"], "number"],
	FPDF_VIEWERREF_GetPrintPageRangeElement: [["number", "number"], "number"],
	FPDF_VIEWERREF_GetPrintScaling: [["number"], "boolean"],
	FPDFAction_GetDest: [["number", "number"], "number"],
	FPDFAction_GetFilePath: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFAction_GetType: [["number"], "number"],
	FPDFAction_GetURIPath: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_AddFileAttachment: [["number", "number"], "number"],
	FPDFAnnot_AddInkStroke: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_AppendAttachmentPoints: [["number", "number"], "boolean"],
	FPDFAnnot_AppendObject: [["number", "number"], "boolean"],
	FPDFAnnot_CountAttachmentPoints: [["number"], "number"],
	FPDFAnnot_GetAP: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetAttachmentPoints: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_GetBorder: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_GetColor: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_GetFileAttachment: [["number"], "number"],
	FPDFAnnot_GetFlags: [["number"], "number"],
	FPDFAnnot_GetFocusableSubtypes: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_GetFocusableSubtypesCount: [["number"], "number"],
	FPDFAnnot_GetFontColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_GetFontSize: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_GetFormAdditionalActionJavaScript: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetFormControlCount: [["number", "number"], "number"],
	FPDFAnnot_GetFormControlIndex: [["number", "number"], "number"],
	FPDFAnnot_GetFormFieldAlternateName: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetFormFieldAtPoint: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetFormFieldExportValue: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetFormFieldFlags: [["number", "number"], "number"],
	FPDFAnnot_GetFormFieldName: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetFormFieldType: [["number", "number"], "number"],
	FPDFAnnot_GetFormFieldValue: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetInkListCount: [["number"], "number"],
	FPDFAnnot_GetInkListPath: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetLine: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_GetLink: [["number"], "number"],
	FPDFAnnot_GetLinkedAnnot: [["number", "string"], "number"],
	FPDFAnnot_GetNumberValue: [[
		"number",
		"string",
		"number"
	], "boolean"],
	FPDFAnnot_GetObject: [["number", "number"], "number"],
	FPDFAnnot_GetObjectCount: [["number"], "number"],
	FPDFAnnot_GetOptionCount: [["number", "number"], "number"],
	FPDFAnnot_GetOptionLabel: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetRect: [["number", "number"], "boolean"],
	FPDFAnnot_GetStringValue: [[
		"number",
		"string",
		"number",
		"number"
	], "number"],
	FPDFAnnot_GetSubtype: [["number"], "number"],
	FPDFAnnot_GetValueType: [["number", "string"], "number"],
	FPDFAnnot_GetVertices: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFAnnot_HasAttachmentPoints: [["number"], "boolean"],
	FPDFAnnot_HasKey: [["number", "string"], "boolean"],
	FPDFAnnot_IsChecked: [["number", "number"], "boolean"],
	FPDFAnnot_IsObjectSupportedSubtype: [["number"], "boolean"],
	FPDFAnnot_IsOptionSelected: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_IsSupportedSubtype: [["number"], "boolean"],
	FPDFAnnot_RemoveInkList: [["number"], "boolean"],
	FPDFAnnot_RemoveObject: [["number", "number"], "boolean"],
	FPDFAnnot_SetAP: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_SetAttachmentPoints: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_SetBorder: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_SetColor: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_SetFlags: [["number", "number"], "boolean"],
	FPDFAnnot_SetFocusableSubtypes: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_SetFontColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_SetFormFieldFlags: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAnnot_SetRect: [["number", "number"], "boolean"],
	FPDFAnnot_SetStringValue: [[
		"number",
		"string",
		"number"
	], "boolean"],
	FPDFAnnot_SetURI: [["number", "number"], "boolean"],
	FPDFAnnot_UpdateObject: [["number", "number"], "boolean"],
	FPDFAttachment_GetFile: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAttachment_GetName: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFAttachment_GetStringValue: [[
		"number",
		"string",
		"number",
		"number"
	], "number"],
	FPDFAttachment_GetSubtype: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFAttachment_GetValueType: [["number", "string"], "number"],
	FPDFAttachment_HasKey: [["number", "string"], "boolean"],
	FPDFAttachment_SetFile: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFAttachment_SetStringValue: [[
		"number",
		"string",
		"number"
	], "boolean"],
	FPDFAvail_Create: [["number", "number"], "number"],
	FPDFAvail_Destroy: [["number"], null],
	FPDFAvail_GetDocument: [["number", "string"], "number"],
	FPDFAvail_GetFirstPageNum: [["number"], "number"],
	FPDFAvail_IsDocAvail: [["number", "number"], "number"],
	FPDFAvail_IsFormAvail: [["number", "number"], "number"],
	FPDFAvail_IsLinearized: [["number"], "number"],
	FPDFAvail_IsPageAvail: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFBitmap_Create: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFBitmap_CreateEx: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFBitmap_Destroy: [["number"], null],
	FPDFBitmap_FillRect: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFBitmap_GetBuffer: [["number"], "number"],
	FPDFBitmap_GetFormat: [["number"], "number"],
	FPDFBitmap_GetHeight: [["number"], "number"],
	FPDFBitmap_GetStride: [["number"], "number"],
	FPDFBitmap_GetWidth: [["number"], "number"],
	FPDFBookmark_Find: [["number", "number"], "number"],
	FPDFBookmark_GetAction: [["number"], "number"],
	FPDFBookmark_GetCount: [["number"], "number"],
	FPDFBookmark_GetDest: [["number", "number"], "number"],
	FPDFBookmark_GetFirstChild: [["number", "number"], "number"],
	FPDFBookmark_GetNextSibling: [["number", "number"], "number"],
	FPDFBookmark_GetTitle: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFCatalog_GetLanguage: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFCatalog_IsTagged: [["number"], "boolean"],
	FPDFCatalog_SetLanguage: [["number", "number"], "boolean"],
	FPDFClipPath_CountPaths: [["number"], "number"],
	FPDFClipPath_CountPathSegments: [["number", "number"], "number"],
	FPDFClipPath_GetPathSegment: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFDest_GetDestPageIndex: [["number", "number"], "number"],
	FPDFDest_GetLocationInPage: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFDest_GetView: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFDoc_AddAttachment: [["number", "number"], "number"],
	FPDFDoc_CloseJavaScriptAction: [["number"], null],
	FPDFDoc_DeleteAttachment: [["number", "number"], "boolean"],
	FPDFDOC_ExitFormFillEnvironment: [["number"], null],
	FPDFDoc_GetAttachment: [["number", "number"], "number"],
	FPDFDoc_GetAttachmentCount: [["number"], "number"],
	FPDFDoc_GetJavaScriptAction: [["number", "number"], "number"],
	FPDFDoc_GetJavaScriptActionCount: [["number"], "number"],
	FPDFDoc_GetPageMode: [["number"], "number"],
	FPDFDOC_InitFormFillEnvironment: [["number", "number"], "number"],
	FPDFFont_Close: [["number"], null],
	FPDFFont_GetAscent: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFFont_GetBaseFontName: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFFont_GetDescent: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFFont_GetFamilyName: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFFont_GetFlags: [["number"], "number"],
	FPDFFont_GetFontData: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFFont_GetGlyphPath: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFFont_GetGlyphWidth: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFFont_GetIsEmbedded: [["number"], "number"],
	FPDFFont_GetItalicAngle: [["number", "number"], "boolean"],
	FPDFFont_GetWeight: [["number"], "number"],
	FPDFFormObj_CountObjects: [["number"], "number"],
	FPDFFormObj_GetObject: [["number", "number"], "number"],
	FPDFFormObj_RemoveObject: [["number", "number"], "boolean"],
	FPDFGlyphPath_CountGlyphSegments: [["number"], "number"],
	FPDFGlyphPath_GetGlyphPathSegment: [["number", "number"], "number"],
	FPDFImageObj_GetBitmap: [["number"], "number"],
	FPDFImageObj_GetIccProfileDataDecoded: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFImageObj_GetImageDataDecoded: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFImageObj_GetImageDataRaw: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFImageObj_GetImageFilter: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFImageObj_GetImageFilterCount: [["number"], "number"],
	FPDFImageObj_GetImageMetadata: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFImageObj_GetImagePixelSize: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFImageObj_GetRenderedBitmap: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFImageObj_LoadJpegFile: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFImageObj_LoadJpegFileInline: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFImageObj_SetBitmap: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFImageObj_SetMatrix: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFJavaScriptAction_GetName: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFJavaScriptAction_GetScript: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFLink_CloseWebLinks: [["number"], null],
	FPDFLink_CountQuadPoints: [["number"], "number"],
	FPDFLink_CountRects: [["number", "number"], "number"],
	FPDFLink_CountWebLinks: [["number"], "number"],
	FPDFLink_Enumerate: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFLink_GetAction: [["number"], "number"],
	FPDFLink_GetAnnot: [["number", "number"], "number"],
	FPDFLink_GetAnnotRect: [["number", "number"], "boolean"],
	FPDFLink_GetDest: [["number", "number"], "number"],
	FPDFLink_GetLinkAtPoint: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFLink_GetLinkZOrderAtPoint: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFLink_GetQuadPoints: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFLink_GetRect: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFLink_GetTextRange: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFLink_GetURL: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFLink_LoadWebLinks: [["number"], "number"],
	FPDFPage_CloseAnnot: [["number"], null],
	FPDFPage_CountObjects: [["number"], "number"],
	FPDFPage_CreateAnnot: [["number", "number"], "number"],
	FPDFPage_Delete: [["number", "number"], null],
	FPDFPage_Flatten: [["number", "number"], "number"],
	FPDFPage_FormFieldZOrderAtPoint: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFPage_GenerateContent: [["number"], "boolean"],
	FPDFPage_GetAnnot: [["number", "number"], "number"],
	FPDFPage_GetAnnotCount: [["number"], "number"],
	FPDFPage_GetAnnotIndex: [["number", "number"], "number"],
	FPDFPage_GetArtBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPage_GetBleedBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPage_GetCropBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPage_GetDecodedThumbnailData: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFPage_GetMediaBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPage_GetObject: [["number", "number"], "number"],
	FPDFPage_GetRawThumbnailData: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFPage_GetRotation: [["number"], "number"],
	FPDFPage_GetThumbnailAsBitmap: [["number"], "number"],
	FPDFPage_GetTrimBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPage_HasFormFieldAtPoint: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFPage_HasTransparency: [["number"], "boolean"],
	FPDFPage_InsertClipPath: [["number", "number"], null],
	FPDFPage_InsertObject: [["number", "number"], null],
	FPDFPage_InsertObjectAtIndex: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPage_New: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFPage_RemoveAnnot: [["number", "number"], "boolean"],
	FPDFPage_RemoveObject: [["number", "number"], "boolean"],
	FPDFPage_SetArtBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPage_SetBleedBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPage_SetCropBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPage_SetMediaBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPage_SetRotation: [["number", "number"], null],
	FPDFPage_SetTrimBox: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPage_TransformAnnots: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPage_TransFormWithClip: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_AddMark: [["number", "string"], "number"],
	FPDFPageObj_CountMarks: [["number"], "number"],
	FPDFPageObj_CreateNewPath: [["number", "number"], "number"],
	FPDFPageObj_CreateNewRect: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFPageObj_CreateTextObj: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFPageObj_Destroy: [["number"], null],
	FPDFPageObj_GetBounds: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_GetClipPath: [["number"], "number"],
	FPDFPageObj_GetDashArray: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_GetDashCount: [["number"], "number"],
	FPDFPageObj_GetDashPhase: [["number", "number"], "boolean"],
	FPDFPageObj_GetFillColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_GetIsActive: [["number", "number"], "boolean"],
	FPDFPageObj_GetLineCap: [["number"], "number"],
	FPDFPageObj_GetLineJoin: [["number"], "number"],
	FPDFPageObj_GetMark: [["number", "number"], "number"],
	FPDFPageObj_GetMarkedContentID: [["number"], "number"],
	FPDFPageObj_GetMatrix: [["number", "number"], "boolean"],
	FPDFPageObj_GetRotatedBounds: [["number", "number"], "boolean"],
	FPDFPageObj_GetStrokeColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_GetStrokeWidth: [["number", "number"], "boolean"],
	FPDFPageObj_GetType: [["number"], "number"],
	FPDFPageObj_HasTransparency: [["number"], "boolean"],
	FPDFPageObj_NewImageObj: [["number"], "number"],
	FPDFPageObj_NewTextObj: [[
		"number",
		"string",
		"number"
	], "number"],
	FPDFPageObj_RemoveMark: [["number", "number"], "boolean"],
	FPDFPageObj_SetBlendMode: [["number", "string"], null],
	FPDFPageObj_SetDashArray: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_SetDashPhase: [["number", "number"], "boolean"],
	FPDFPageObj_SetFillColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_SetIsActive: [["number", "boolean"], "boolean"],
	FPDFPageObj_SetLineCap: [["number", "number"], "boolean"],
	FPDFPageObj_SetLineJoin: [["number", "number"], "boolean"],
	FPDFPageObj_SetMatrix: [["number", "number"], "boolean"],
	FPDFPageObj_SetStrokeColor: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObj_SetStrokeWidth: [["number", "number"], "boolean"],
	FPDFPageObj_Transform: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPageObj_TransformClipPath: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], null],
	FPDFPageObj_TransformF: [["number", "number"], "boolean"],
	FPDFPageObjMark_CountParams: [["number"], "number"],
	FPDFPageObjMark_GetName: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObjMark_GetParamBlobValue: [[
		"number",
		"string",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObjMark_GetParamFloatValue: [[
		"number",
		"string",
		"number"
	], "boolean"],
	FPDFPageObjMark_GetParamIntValue: [[
		"number",
		"string",
		"number"
	], "boolean"],
	FPDFPageObjMark_GetParamKey: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObjMark_GetParamStringValue: [[
		"number",
		"string",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPageObjMark_GetParamValueType: [["number", "string"], "number"],
	FPDFPageObjMark_RemoveParam: [[
		"number",
		"number",
		"string"
	], "boolean"],
	FPDFPageObjMark_SetBlobParam: [[
		"number",
		"number",
		"number",
		"string",
		"number",
		"number"
	], "boolean"],
	FPDFPageObjMark_SetFloatParam: [[
		"number",
		"number",
		"number",
		"string",
		"number"
	], "boolean"],
	FPDFPageObjMark_SetIntParam: [[
		"number",
		"number",
		"number",
		"string",
		"number"
	], "boolean"],
	FPDFPageObjMark_SetStringParam: [[
		"number",
		"number",
		"number",
		"string",
		"string"
	], "boolean"],
	FPDFPath_BezierTo: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPath_Close: [["number"], "boolean"],
	FPDFPath_CountSegments: [["number"], "number"],
	FPDFPath_GetDrawMode: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPath_GetPathSegment: [["number", "number"], "number"],
	FPDFPath_LineTo: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPath_MoveTo: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPath_SetDrawMode: [[
		"number",
		"number",
		"boolean"
	], "boolean"],
	FPDFPathSegment_GetClose: [["number"], "boolean"],
	FPDFPathSegment_GetPoint: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFPathSegment_GetType: [["number"], "number"],
	FPDFSignatureObj_GetByteRange: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFSignatureObj_GetContents: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFSignatureObj_GetDocMDPPermission: [["number"], "number"],
	FPDFSignatureObj_GetReason: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFSignatureObj_GetSubFilter: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFSignatureObj_GetTime: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFText_ClosePage: [["number"], null],
	FPDFText_CountChars: [["number"], "number"],
	FPDFText_CountRects: [[
		"number",
		"number",
		"number"
	], "number"],
	FPDFText_FindClose: [["number"], null],
	FPDFText_FindNext: [["number"], "boolean"],
	FPDFText_FindPrev: [["number"], "boolean"],
	FPDFText_FindStart: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFText_GetBoundedText: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFText_GetCharAngle: [["number", "number"], "number"],
	FPDFText_GetCharBox: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_GetCharIndexAtPos: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFText_GetCharIndexFromTextIndex: [["number", "number"], "number"],
	FPDFText_GetCharOrigin: [[
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_GetFillColor: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_GetFontInfo: [[
		"number",
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFText_GetFontSize: [["number", "number"], "number"],
	FPDFText_GetFontWeight: [["number", "number"], "number"],
	FPDFText_GetLooseCharBox: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_GetMatrix: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_GetRect: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_GetSchCount: [["number"], "number"],
	FPDFText_GetSchResultIndex: [["number"], "number"],
	FPDFText_GetStrokeColor: [[
		"number",
		"number",
		"number",
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_GetText: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFText_GetTextIndexFromCharIndex: [["number", "number"], "number"],
	FPDFText_GetTextObject: [["number", "number"], "number"],
	FPDFText_GetUnicode: [["number", "number"], "number"],
	FPDFText_HasUnicodeMapError: [["number", "number"], "number"],
	FPDFText_IsGenerated: [["number", "number"], "number"],
	FPDFText_IsHyphen: [["number", "number"], "number"],
	FPDFText_LoadCidType2Font: [[
		"number",
		"number",
		"number",
		"string",
		"number",
		"number"
	], "number"],
	FPDFText_LoadFont: [[
		"number",
		"number",
		"number",
		"number",
		"boolean"
	], "number"],
	FPDFText_LoadPage: [["number"], "number"],
	FPDFText_LoadStandardFont: [["number", "string"], "number"],
	FPDFText_SetCharcodes: [[
		"number",
		"number",
		"number"
	], "boolean"],
	FPDFText_SetText: [["number", "number"], "boolean"],
	FPDFTextObj_GetFont: [["number"], "number"],
	FPDFTextObj_GetFontSize: [["number", "number"], "boolean"],
	FPDFTextObj_GetRenderedBitmap: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFTextObj_GetText: [[
		"number",
		"number",
		"number",
		"number"
	], "number"],
	FPDFTextObj_GetTextRenderMode: [["number"], "number"],
	FPDFTextObj_SetTextRenderMode: [["number", "number"], "boolean"],
	PDFiumExt_CloseFileWriter: [["number"], null],
	PDFiumExt_CloseFormFillInfo: [["number"], null],
	PDFiumExt_ExitFormFillEnvironment: [["number"], null],
	PDFiumExt_GetFileWriterData: [[
		"number",
		"number",
		"number"
	], "number"],
	PDFiumExt_GetFileWriterSize: [["number"], "number"],
	PDFiumExt_Init: [[], null],
	PDFiumExt_InitFormFillEnvironment: [["number", "number"], "number"],
	PDFiumExt_OpenFileWriter: [[], "number"],
	PDFiumExt_OpenFormFillInfo: [[], "number"],
	PDFiumExt_SaveAsCopy: [["number", "number"], "number"]
};
async function createWrappedModule(pdfium) {
	const module = { pdfium };
	for (const key in functions) {
		const ident = key;
		const args = functions[ident][0];
		const ret = functions[ident][1];
		module[ident] = pdfium.cwrap(key, ret, args);
	}
	return module;
}
async function init(moduleOverrides) {
	return createWrappedModule(await createPdfium(moduleOverrides));
}
// main/intake/pdf/pdfium.ts
/** Enough for scans of large sheets. A file that is made to take more ends the engine. */
var maxBytes = 536870912;
async function startPdfium(binary) {
	const program = await WebAssembly.compile(binary);
	const engine = await init({ instantiateWasm(imports, start) {
		limitGrowth(imports);
		return start(new WebAssembly.Instance(program, imports));
	} });
	const memory = reachMemory(engine.pdfium);
	engine.PDFiumExt_Init();
	return {
		...engine,
		memory
	};
}
function limitGrowth({ env }) {
	const grow = env["emscripten_resize_heap"];
	if (grow) env["emscripten_resize_heap"] = (bytes) => bytes > maxBytes ? 0 : grow(bytes);
	else console.error("This version of the PDF engine has no limit for its memory");
}
function reachMemory(module) {
	const { malloc, free } = module.wasmExports;
	const bytes = () => {
		if (!(module.HEAPU8 instanceof Uint8Array)) throw new Error("The memory of the PDF engine cannot be read");
		return module.HEAPU8;
	};
	if (!malloc || !free || bytes().length === 0) throw new Error("The memory of the PDF engine cannot be reached");
	return {
		allocate(length) {
			const address = malloc(length);
			if (address === 0) throw new Error(`The PDF engine has no memory for ${length} bytes`);
			return address;
		},
		free: (address) => void free(address),
		write: (source, address) => bytes().set(source, address),
		read: (address, length) => bytes().slice(address, address + length)
	};
}
// node_modules/pngjs/lib/chunkstream.js
var require_chunkstream = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var util = (/* @__PURE__ */ __require())("util");
	var Stream = (/* @__PURE__ */ __require())("stream");
	var ChunkStream = module.exports = function() {
		Stream.call(this);
		this._buffers = [];
		this._buffered = 0;
		this._reads = [];
		this._paused = false;
		this._encoding = "utf8";
		this.writable = true;
	};
	util.inherits(ChunkStream, Stream);
	ChunkStream.prototype.read = function(length, callback) {
		this._reads.push({
			length: Math.abs(length),
			allowLess: length < 0,
			func: callback
		});
		process.nextTick(function() {
			this._process();
			if (this._paused && this._reads && this._reads.length > 0) {
				this._paused = false;
				this.emit("drain");
			}
		}.bind(this));
	};
	ChunkStream.prototype.write = function(data, encoding) {
		if (!this.writable) {
			this.emit("error", /* @__PURE__ */ new Error("Stream not writable"));
			return false;
		}
		let dataBuffer;
		if (Buffer.isBuffer(data)) dataBuffer = data;
		else dataBuffer = Buffer.from(data, encoding || this._encoding);
		this._buffers.push(dataBuffer);
		this._buffered += dataBuffer.length;
		this._process();
		if (this._reads && this._reads.length === 0) this._paused = true;
		return this.writable && !this._paused;
	};
	ChunkStream.prototype.end = function(data, encoding) {
		if (data) this.write(data, encoding);
		this.writable = false;
		if (!this._buffers) return;
		if (this._buffers.length === 0) this._end();
		else {
			this._buffers.push(null);
			this._process();
		}
	};
	ChunkStream.prototype.destroySoon = ChunkStream.prototype.end;
	ChunkStream.prototype._end = function() {
		if (this._reads.length > 0) this.emit("error", /* @__PURE__ */ new Error("Unexpected end of input"));
		this.destroy();
	};
	ChunkStream.prototype.destroy = function() {
		if (!this._buffers) return;
		this.writable = false;
		this._reads = null;
		this._buffers = null;
		this.emit("close");
	};
	ChunkStream.prototype._processReadAllowingLess = function(read) {
		this._reads.shift();
		let smallerBuf = this._buffers[0];
		if (smallerBuf.length > read.length) {
			this._buffered -= read.length;
			this._buffers[0] = smallerBuf.slice(read.length);
			read.func.call(this, smallerBuf.slice(0, read.length));
		} else {
			this._buffered -= smallerBuf.length;
			this._buffers.shift();
			read.func.call(this, smallerBuf);
		}
	};
	ChunkStream.prototype._processRead = function(read) {
		this._reads.shift();
		let pos = 0;
		let count = 0;
		let data = Buffer.alloc(read.length);
		while (pos < read.length) {
			let buf = this._buffers[count++];
			let len = Math.min(buf.length, read.length - pos);
			buf.copy(data, pos, 0, len);
			pos += len;
			if (len !== buf.length) this._buffers[--count] = buf.slice(len);
		}
		if (count > 0) this._buffers.splice(0, count);
		this._buffered -= read.length;
		read.func.call(this, data);
	};
	ChunkStream.prototype._process = function() {
		try {
			while (this._buffered > 0 && this._reads && this._reads.length > 0) {
				let read = this._reads[0];
				if (read.allowLess) this._processReadAllowingLess(read);
				else if (this._buffered >= read.length) this._processRead(read);
				else break;
			}
			if (this._buffers && !this.writable) this._end();
		} catch (ex) {
			this.emit("error", ex);
		}
	};
}));
// node_modules/pngjs/lib/interlace.js
var require_interlace = /* @__PURE__ */ __commonJSMin(((exports) => {
	var imagePasses = [
		{
			x: [0],
			y: [0]
		},
		{
			x: [4],
			y: [0]
		},
		{
			x: [0, 4],
			y: [4]
		},
		{
			x: [2, 6],
			y: [0, 4]
		},
		{
			x: [
				0,
				2,
				4,
				6
			],
			y: [2, 6]
		},
		{
			x: [
				1,
				3,
				5,
				7
			],
			y: [
				0,
				2,
				4,
				6
			]
		},
		{
			x: [
				0,
				1,
				2,
				3,
				4,
				5,
				6,
				7
			],
			y: [
				1,
				3,
				5,
				7
			]
		}
	];
	exports.getImagePasses = function(width, height) {
		let images = [];
		let xLeftOver = width % 8;
		let yLeftOver = height % 8;
		let xRepeats = (width - xLeftOver) / 8;
		let yRepeats = (height - yLeftOver) / 8;
		for (let i = 0; i < imagePasses.length; i++) {
			let pass = imagePasses[i];
			let passWidth = xRepeats * pass.x.length;
			let passHeight = yRepeats * pass.y.length;
			for (let j = 0; j < pass.x.length; j++) if (pass.x[j] < xLeftOver) passWidth++;
			else break;
			for (let j = 0; j < pass.y.length; j++) if (pass.y[j] < yLeftOver) passHeight++;
			else break;
			if (passWidth > 0 && passHeight > 0) images.push({
				width: passWidth,
				height: passHeight,
				index: i
			});
		}
		return images;
	};
	exports.getInterlaceIterator = function(width) {
		return function(x, y, pass) {
			let outerXLeftOver = x % imagePasses[pass].x.length;
			let outerX = (x - outerXLeftOver) / imagePasses[pass].x.length * 8 + imagePasses[pass].x[outerXLeftOver];
			let outerYLeftOver = y % imagePasses[pass].y.length;
			let outerY = (y - outerYLeftOver) / imagePasses[pass].y.length * 8 + imagePasses[pass].y[outerYLeftOver];
			return outerX * 4 + outerY * width * 4;
		};
	};
}));
// node_modules/pngjs/lib/paeth-predictor.js
var require_paeth_predictor = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	module.exports = function paethPredictor(left, above, upLeft) {
		let paeth = left + above - upLeft;
		let pLeft = Math.abs(paeth - left);
		let pAbove = Math.abs(paeth - above);
		let pUpLeft = Math.abs(paeth - upLeft);
		if (pLeft <= pAbove && pLeft <= pUpLeft) return left;
		if (pAbove <= pUpLeft) return above;
		return upLeft;
	};
}));
// node_modules/pngjs/lib/filter-parse.js
var require_filter_parse = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var interlaceUtils = require_interlace();
	var paethPredictor = require_paeth_predictor();
	function getByteWidth(width, bpp, depth) {
		let byteWidth = width * bpp;
		if (depth !== 8) byteWidth = Math.ceil(byteWidth / (8 / depth));
		return byteWidth;
	}
	var Filter = module.exports = function(bitmapInfo, dependencies) {
		let width = bitmapInfo.width;
		let height = bitmapInfo.height;
		let interlace = bitmapInfo.interlace;
		let bpp = bitmapInfo.bpp;
		let depth = bitmapInfo.depth;
		this.read = dependencies.read;
		this.write = dependencies.write;
		this.complete = dependencies.complete;
		this._imageIndex = 0;
		this._images = [];
		if (interlace) {
			let passes = interlaceUtils.getImagePasses(width, height);
			for (let i = 0; i < passes.length; i++) this._images.push({
				byteWidth: getByteWidth(passes[i].width, bpp, depth),
				height: passes[i].height,
				lineIndex: 0
			});
		} else this._images.push({
			byteWidth: getByteWidth(width, bpp, depth),
			height,
			lineIndex: 0
		});
		if (depth === 8) this._xComparison = bpp;
		else if (depth === 16) this._xComparison = bpp * 2;
		else this._xComparison = 1;
	};
	Filter.prototype.start = function() {
		this.read(this._images[this._imageIndex].byteWidth + 1, this._reverseFilterLine.bind(this));
	};
	Filter.prototype._unFilterType1 = function(rawData, unfilteredLine, byteWidth) {
		let xComparison = this._xComparison;
		let xBiggerThan = xComparison - 1;
		for (let x = 0; x < byteWidth; x++) {
			let rawByte = rawData[1 + x];
			let f1Left = x > xBiggerThan ? unfilteredLine[x - xComparison] : 0;
			unfilteredLine[x] = rawByte + f1Left;
		}
	};
	Filter.prototype._unFilterType2 = function(rawData, unfilteredLine, byteWidth) {
		let lastLine = this._lastLine;
		for (let x = 0; x < byteWidth; x++) {
			let rawByte = rawData[1 + x];
			let f2Up = lastLine ? lastLine[x] : 0;
			unfilteredLine[x] = rawByte + f2Up;
		}
	};
	Filter.prototype._unFilterType3 = function(rawData, unfilteredLine, byteWidth) {
		let xComparison = this._xComparison;
		let xBiggerThan = xComparison - 1;
		let lastLine = this._lastLine;
		for (let x = 0; x < byteWidth; x++) {
			let rawByte = rawData[1 + x];
			let f3Up = lastLine ? lastLine[x] : 0;
			let f3Left = x > xBiggerThan ? unfilteredLine[x - xComparison] : 0;
			let f3Add = Math.floor((f3Left + f3Up) / 2);
			unfilteredLine[x] = rawByte + f3Add;
		}
	};
	Filter.prototype._unFilterType4 = function(rawData, unfilteredLine, byteWidth) {
		let xComparison = this._xComparison;
		let xBiggerThan = xComparison - 1;
		let lastLine = this._lastLine;
		for (let x = 0; x < byteWidth; x++) {
			let rawByte = rawData[1 + x];
			let f4Up = lastLine ? lastLine[x] : 0;
			let f4Add = paethPredictor(x > xBiggerThan ? unfilteredLine[x - xComparison] : 0, f4Up, x > xBiggerThan && lastLine ? lastLine[x - xComparison] : 0);
			unfilteredLine[x] = rawByte + f4Add;
		}
	};
	Filter.prototype._reverseFilterLine = function(rawData) {
		let filter = rawData[0];
		let unfilteredLine;
		let currentImage = this._images[this._imageIndex];
		let byteWidth = currentImage.byteWidth;
		if (filter === 0) unfilteredLine = rawData.slice(1, byteWidth + 1);
		else {
			unfilteredLine = Buffer.alloc(byteWidth);
			switch (filter) {
				case 1:
					this._unFilterType1(rawData, unfilteredLine, byteWidth);
					break;
				case 2:
					this._unFilterType2(rawData, unfilteredLine, byteWidth);
					break;
				case 3:
					this._unFilterType3(rawData, unfilteredLine, byteWidth);
					break;
				case 4:
					this._unFilterType4(rawData, unfilteredLine, byteWidth);
					break;
				default: throw new Error("Unrecognised filter type - " + filter);
			}
		}
		this.write(unfilteredLine);
		currentImage.lineIndex++;
		if (currentImage.lineIndex >= currentImage.height) {
			this._lastLine = null;
			this._imageIndex++;
			currentImage = this._images[this._imageIndex];
		} else this._lastLine = unfilteredLine;
		if (currentImage) this.read(currentImage.byteWidth + 1, this._reverseFilterLine.bind(this));
		else {
			this._lastLine = null;
			this.complete();
		}
	};
}));
// node_modules/pngjs/lib/filter-parse-async.js
var require_filter_parse_async = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var util = (/* @__PURE__ */ __require())("util");
	var ChunkStream = require_chunkstream();
	var Filter = require_filter_parse();
	var FilterAsync = module.exports = function(bitmapInfo) {
		ChunkStream.call(this);
		let buffers = [];
		let that = this;
		this._filter = new Filter(bitmapInfo, {
			read: this.read.bind(this),
			write: function(buffer) {
				buffers.push(buffer);
			},
			complete: function() {
				that.emit("complete", Buffer.concat(buffers));
			}
		});
		this._filter.start();
	};
	util.inherits(FilterAsync, ChunkStream);
}));
// node_modules/pngjs/lib/constants.js
var require_constants = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	module.exports = {
		PNG_SIGNATURE: [
			137,
			80,
			78,
			71,
			13,
			10,
			26,
			10
		],
		TYPE_IHDR: 0x49484452,
		TYPE_IEND: 0x49454e44,
		TYPE_IDAT: 0x49444154,
		TYPE_PLTE: 0x504c5445,
		TYPE_tRNS: 0x74524e53,
		TYPE_gAMA: 0x67414d41,
		COLORTYPE_GRAYSCALE: 0,
		COLORTYPE_PALETTE: 1,
		COLORTYPE_COLOR: 2,
		COLORTYPE_ALPHA: 4,
		COLORTYPE_PALETTE_COLOR: 3,
		COLORTYPE_COLOR_ALPHA: 6,
		COLORTYPE_TO_BPP_MAP: {
			0: 1,
			2: 3,
			3: 1,
			4: 2,
			6: 4
		},
		GAMMA_DIVISION: 1e5
	};
}));
// node_modules/pngjs/lib/crc.js
var require_crc = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var crcTable = [];
	(function() {
		for (let i = 0; i < 256; i++) {
			let currentCrc = i;
			for (let j = 0; j < 8; j++) if (currentCrc & 1) currentCrc = 0xedb88320 ^ currentCrc >>> 1;
			else currentCrc = currentCrc >>> 1;
			crcTable[i] = currentCrc;
		}
	})();
	var CrcCalculator = module.exports = function() {
		this._crc = -1;
	};
	CrcCalculator.prototype.write = function(data) {
		for (let i = 0; i < data.length; i++) this._crc = crcTable[(this._crc ^ data[i]) & 255] ^ this._crc >>> 8;
		return true;
	};
	CrcCalculator.prototype.crc32 = function() {
		return this._crc ^ -1;
	};
	CrcCalculator.crc32 = function(buf) {
		let crc = -1;
		for (let i = 0; i < buf.length; i++) crc = crcTable[(crc ^ buf[i]) & 255] ^ crc >>> 8;
		return crc ^ -1;
	};
}));
// node_modules/pngjs/lib/parser.js
var require_parser = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var constants = require_constants();
	var CrcCalculator = require_crc();
	var Parser = module.exports = function(options, dependencies) {
		this._options = options;
		options.checkCRC = options.checkCRC !== false;
		this._hasIHDR = false;
		this._hasIEND = false;
		this._emittedHeadersFinished = false;
		this._palette = [];
		this._colorType = 0;
		this._chunks = {};
		this._chunks[constants.TYPE_IHDR] = this._handleIHDR.bind(this);
		this._chunks[constants.TYPE_IEND] = this._handleIEND.bind(this);
		this._chunks[constants.TYPE_IDAT] = this._handleIDAT.bind(this);
		this._chunks[constants.TYPE_PLTE] = this._handlePLTE.bind(this);
		this._chunks[constants.TYPE_tRNS] = this._handleTRNS.bind(this);
		this._chunks[constants.TYPE_gAMA] = this._handleGAMA.bind(this);
		this.read = dependencies.read;
		this.error = dependencies.error;
		this.metadata = dependencies.metadata;
		this.gamma = dependencies.gamma;
		this.transColor = dependencies.transColor;
		this.palette = dependencies.palette;
		this.parsed = dependencies.parsed;
		this.inflateData = dependencies.inflateData;
		this.finished = dependencies.finished;
		this.simpleTransparency = dependencies.simpleTransparency;
		this.headersFinished = dependencies.headersFinished || function() {};
	};
	Parser.prototype.start = function() {
		this.read(constants.PNG_SIGNATURE.length, this._parseSignature.bind(this));
	};
	Parser.prototype._parseSignature = function(data) {
		let signature = constants.PNG_SIGNATURE;
		for (let i = 0; i < signature.length; i++) if (data[i] !== signature[i]) {
			this.error(/* @__PURE__ */ new Error("Invalid file signature"));
			return;
		}
		this.read(8, this._parseChunkBegin.bind(this));
	};
	Parser.prototype._parseChunkBegin = function(data) {
		let length = data.readUInt32BE(0);
		let type = data.readUInt32BE(4);
		let name = "";
		for (let i = 4; i < 8; i++) name += String.fromCharCode(data[i]);
		let ancillary = Boolean(data[4] & 32);
		if (!this._hasIHDR && type !== constants.TYPE_IHDR) {
			this.error(/* @__PURE__ */ new Error("Expected IHDR on beggining"));
			return;
		}
		this._crc = new CrcCalculator();
		this._crc.write(Buffer.from(name));
		if (this._chunks[type]) return this._chunks[type](length);
		if (!ancillary) {
			this.error(/* @__PURE__ */ new Error("Unsupported critical chunk type " + name));
			return;
		}
		this.read(length + 4, this._skipChunk.bind(this));
	};
	Parser.prototype._skipChunk = function() {
		this.read(8, this._parseChunkBegin.bind(this));
	};
	Parser.prototype._handleChunkEnd = function() {
		this.read(4, this._parseChunkEnd.bind(this));
	};
	Parser.prototype._parseChunkEnd = function(data) {
		let fileCrc = data.readInt32BE(0);
		let calcCrc = this._crc.crc32();
		if (this._options.checkCRC && calcCrc !== fileCrc) {
			this.error(/* @__PURE__ */ new Error("Crc error - " + fileCrc + " - " + calcCrc));
			return;
		}
		if (!this._hasIEND) this.read(8, this._parseChunkBegin.bind(this));
	};
	Parser.prototype._handleIHDR = function(length) {
		this.read(length, this._parseIHDR.bind(this));
	};
	Parser.prototype._parseIHDR = function(data) {
		this._crc.write(data);
		let width = data.readUInt32BE(0);
		let height = data.readUInt32BE(4);
		let depth = data[8];
		let colorType = data[9];
		let compr = data[10];
		let filter = data[11];
		let interlace = data[12];
		if (depth !== 8 && depth !== 4 && depth !== 2 && depth !== 1 && depth !== 16) {
			this.error(/* @__PURE__ */ new Error("Unsupported bit depth " + depth));
			return;
		}
		if (!(colorType in constants.COLORTYPE_TO_BPP_MAP)) {
			this.error(/* @__PURE__ */ new Error("Unsupported color type"));
			return;
		}
		if (compr !== 0) {
			this.error(/* @__PURE__ */ new Error("Unsupported compression method"));
			return;
		}
		if (filter !== 0) {
			this.error(/* @__PURE__ */ new Error("Unsupported filter method"));
			return;
		}
		if (interlace !== 0 && interlace !== 1) {
			this.error(/* @__PURE__ */ new Error("Unsupported interlace method"));
			return;
		}
		this._colorType = colorType;
		let bpp = constants.COLORTYPE_TO_BPP_MAP[this._colorType];
		this._hasIHDR = true;
		this.metadata({
			width,
			height,
			depth,
			interlace: Boolean(interlace),
			palette: Boolean(colorType & constants.COLORTYPE_PALETTE),
			color: Boolean(colorType & constants.COLORTYPE_COLOR),
			alpha: Boolean(colorType & constants.COLORTYPE_ALPHA),
			bpp,
			colorType
		});
		this._handleChunkEnd();
	};
	Parser.prototype._handlePLTE = function(length) {
		this.read(length, this._parsePLTE.bind(this));
	};
	Parser.prototype._parsePLTE = function(data) {
		this._crc.write(data);
		let entries = Math.floor(data.length / 3);
		for (let i = 0; i < entries; i++) this._palette.push([
			data[i * 3],
			data[i * 3 + 1],
			data[i * 3 + 2],
			255
		]);
		this.palette(this._palette);
		this._handleChunkEnd();
	};
	Parser.prototype._handleTRNS = function(length) {
		this.simpleTransparency();
		this.read(length, this._parseTRNS.bind(this));
	};
	Parser.prototype._parseTRNS = function(data) {
		this._crc.write(data);
		if (this._colorType === constants.COLORTYPE_PALETTE_COLOR) {
			if (this._palette.length === 0) {
				this.error(/* @__PURE__ */ new Error("Transparency chunk must be after palette"));
				return;
			}
			if (data.length > this._palette.length) {
				this.error(/* @__PURE__ */ new Error("More transparent colors than palette size"));
				return;
			}
			for (let i = 0; i < data.length; i++) this._palette[i][3] = data[i];
			this.palette(this._palette);
		}
		if (this._colorType === constants.COLORTYPE_GRAYSCALE) this.transColor([data.readUInt16BE(0)]);
		if (this._colorType === constants.COLORTYPE_COLOR) this.transColor([
			data.readUInt16BE(0),
			data.readUInt16BE(2),
			data.readUInt16BE(4)
		]);
		this._handleChunkEnd();
	};
	Parser.prototype._handleGAMA = function(length) {
		this.read(length, this._parseGAMA.bind(this));
	};
	Parser.prototype._parseGAMA = function(data) {
		this._crc.write(data);
		this.gamma(data.readUInt32BE(0) / constants.GAMMA_DIVISION);
		this._handleChunkEnd();
	};
	Parser.prototype._handleIDAT = function(length) {
		if (!this._emittedHeadersFinished) {
			this._emittedHeadersFinished = true;
			this.headersFinished();
		}
		this.read(-length, this._parseIDAT.bind(this, length));
	};
	Parser.prototype._parseIDAT = function(length, data) {
		this._crc.write(data);
		if (this._colorType === constants.COLORTYPE_PALETTE_COLOR && this._palette.length === 0) throw new Error("Expected palette not found");
		this.inflateData(data);
		let leftOverLength = length - data.length;
		if (leftOverLength > 0) this._handleIDAT(leftOverLength);
		else this._handleChunkEnd();
	};
	Parser.prototype._handleIEND = function(length) {
		this.read(length, this._parseIEND.bind(this));
	};
	Parser.prototype._parseIEND = function(data) {
		this._crc.write(data);
		this._hasIEND = true;
		this._handleChunkEnd();
		if (this.finished) this.finished();
	};
}));
// node_modules/pngjs/lib/bitmapper.js
var require_bitmapper = /* @__PURE__ */ __commonJSMin(((exports) => {
	var interlaceUtils = require_interlace();
	var pixelBppMapper = [
		function() {},
		function(pxData, data, pxPos, rawPos) {
			if (rawPos === data.length) throw new Error("Ran out of data");
			let pixel = data[rawPos];
			pxData[pxPos] = pixel;
			pxData[pxPos + 1] = pixel;
			pxData[pxPos + 2] = pixel;
			pxData[pxPos + 3] = 255;
		},
		function(pxData, data, pxPos, rawPos) {
			if (rawPos + 1 >= data.length) throw new Error("Ran out of data");
			let pixel = data[rawPos];
			pxData[pxPos] = pixel;
			pxData[pxPos + 1] = pixel;
			pxData[pxPos + 2] = pixel;
			pxData[pxPos + 3] = data[rawPos + 1];
		},
		function(pxData, data, pxPos, rawPos) {
			if (rawPos + 2 >= data.length) throw new Error("Ran out of data");
			pxData[pxPos] = data[rawPos];
			pxData[pxPos + 1] = data[rawPos + 1];
			pxData[pxPos + 2] = data[rawPos + 2];
			pxData[pxPos + 3] = 255;
		},
		function(pxData, data, pxPos, rawPos) {
			if (rawPos + 3 >= data.length) throw new Error("Ran out of data");
			pxData[pxPos] = data[rawPos];
			pxData[pxPos + 1] = data[rawPos + 1];
			pxData[pxPos + 2] = data[rawPos + 2];
			pxData[pxPos + 3] = data[rawPos + 3];
		}
	];
	var pixelBppCustomMapper = [
		function() {},
		function(pxData, pixelData, pxPos, maxBit) {
			let pixel = pixelData[0];
			pxData[pxPos] = pixel;
			pxData[pxPos + 1] = pixel;
			pxData[pxPos + 2] = pixel;
			pxData[pxPos + 3] = maxBit;
		},
		function(pxData, pixelData, pxPos) {
			let pixel = pixelData[0];
			pxData[pxPos] = pixel;
			pxData[pxPos + 1] = pixel;
			pxData[pxPos + 2] = pixel;
			pxData[pxPos + 3] = pixelData[1];
		},
		function(pxData, pixelData, pxPos, maxBit) {
			pxData[pxPos] = pixelData[0];
			pxData[pxPos + 1] = pixelData[1];
			pxData[pxPos + 2] = pixelData[2];
			pxData[pxPos + 3] = maxBit;
		},
		function(pxData, pixelData, pxPos) {
			pxData[pxPos] = pixelData[0];
			pxData[pxPos + 1] = pixelData[1];
			pxData[pxPos + 2] = pixelData[2];
			pxData[pxPos + 3] = pixelData[3];
		}
	];
	function bitRetriever(data, depth) {
		let leftOver = [];
		let i = 0;
		function split() {
			if (i === data.length) throw new Error("Ran out of data");
			let byte = data[i];
			i++;
			let byte8, byte7, byte6, byte5, byte4, byte3, byte2, byte1;
			switch (depth) {
				default: throw new Error("unrecognised depth");
				case 16:
					byte2 = data[i];
					i++;
					leftOver.push((byte << 8) + byte2);
					break;
				case 4:
					byte2 = byte & 15;
					byte1 = byte >> 4;
					leftOver.push(byte1, byte2);
					break;
				case 2:
					byte4 = byte & 3;
					byte3 = byte >> 2 & 3;
					byte2 = byte >> 4 & 3;
					byte1 = byte >> 6 & 3;
					leftOver.push(byte1, byte2, byte3, byte4);
					break;
				case 1:
					byte8 = byte & 1;
					byte7 = byte >> 1 & 1;
					byte6 = byte >> 2 & 1;
					byte5 = byte >> 3 & 1;
					byte4 = byte >> 4 & 1;
					byte3 = byte >> 5 & 1;
					byte2 = byte >> 6 & 1;
					byte1 = byte >> 7 & 1;
					leftOver.push(byte1, byte2, byte3, byte4, byte5, byte6, byte7, byte8);
			}
		}
		return {
			get: function(count) {
				while (leftOver.length < count) split();
				let returner = leftOver.slice(0, count);
				leftOver = leftOver.slice(count);
				return returner;
			},
			resetAfterLine: function() {
				leftOver.length = 0;
			},
			end: function() {
				if (i !== data.length) throw new Error("extra data found");
			}
		};
	}
	function mapImage8Bit(image, pxData, getPxPos, bpp, data, rawPos) {
		let imageWidth = image.width;
		let imageHeight = image.height;
		let imagePass = image.index;
		for (let y = 0; y < imageHeight; y++) for (let x = 0; x < imageWidth; x++) {
			let pxPos = getPxPos(x, y, imagePass);
			pixelBppMapper[bpp](pxData, data, pxPos, rawPos);
			rawPos += bpp;
		}
		return rawPos;
	}
	function mapImageCustomBit(image, pxData, getPxPos, bpp, bits, maxBit) {
		let imageWidth = image.width;
		let imageHeight = image.height;
		let imagePass = image.index;
		for (let y = 0; y < imageHeight; y++) {
			for (let x = 0; x < imageWidth; x++) {
				let pixelData = bits.get(bpp);
				let pxPos = getPxPos(x, y, imagePass);
				pixelBppCustomMapper[bpp](pxData, pixelData, pxPos, maxBit);
			}
			bits.resetAfterLine();
		}
	}
	exports.dataToBitMap = function(data, bitmapInfo) {
		let width = bitmapInfo.width;
		let height = bitmapInfo.height;
		let depth = bitmapInfo.depth;
		let bpp = bitmapInfo.bpp;
		let interlace = bitmapInfo.interlace;
		let bits;
		if (depth !== 8) bits = bitRetriever(data, depth);
		let pxData;
		if (depth <= 8) pxData = Buffer.alloc(width * height * 4);
		else pxData = new Uint16Array(width * height * 4);
		let maxBit = Math.pow(2, depth) - 1;
		let rawPos = 0;
		let images;
		let getPxPos;
		if (interlace) {
			images = interlaceUtils.getImagePasses(width, height);
			getPxPos = interlaceUtils.getInterlaceIterator(width, height);
		} else {
			let nonInterlacedPxPos = 0;
			getPxPos = function() {
				let returner = nonInterlacedPxPos;
				nonInterlacedPxPos += 4;
				return returner;
			};
			images = [{
				width,
				height
			}];
		}
		for (let imageIndex = 0; imageIndex < images.length; imageIndex++) if (depth === 8) rawPos = mapImage8Bit(images[imageIndex], pxData, getPxPos, bpp, data, rawPos);
		else mapImageCustomBit(images[imageIndex], pxData, getPxPos, bpp, bits, maxBit);
		if (depth === 8) {
			if (rawPos !== data.length) throw new Error("extra data found");
		} else bits.end();
		return pxData;
	};
}));
// node_modules/pngjs/lib/format-normaliser.js
var require_format_normaliser = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	function dePalette(indata, outdata, width, height, palette) {
		let pxPos = 0;
		for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) {
			let color = palette[indata[pxPos]];
			if (!color) throw new Error("index " + indata[pxPos] + " not in palette");
			for (let i = 0; i < 4; i++) outdata[pxPos + i] = color[i];
			pxPos += 4;
		}
	}
	function replaceTransparentColor(indata, outdata, width, height, transColor) {
		let pxPos = 0;
		for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) {
			let makeTrans = false;
			if (transColor.length === 1) {
				if (transColor[0] === indata[pxPos]) makeTrans = true;
			} else if (transColor[0] === indata[pxPos] && transColor[1] === indata[pxPos + 1] && transColor[2] === indata[pxPos + 2]) makeTrans = true;
			if (makeTrans) for (let i = 0; i < 4; i++) outdata[pxPos + i] = 0;
			pxPos += 4;
		}
	}
	function scaleDepth(indata, outdata, width, height, depth) {
		let maxOutSample = 255;
		let maxInSample = Math.pow(2, depth) - 1;
		let pxPos = 0;
		for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) {
			for (let i = 0; i < 4; i++) outdata[pxPos + i] = Math.floor(indata[pxPos + i] * maxOutSample / maxInSample + .5);
			pxPos += 4;
		}
	}
	module.exports = function(indata, imageData, skipRescale = false) {
		let depth = imageData.depth;
		let width = imageData.width;
		let height = imageData.height;
		let colorType = imageData.colorType;
		let transColor = imageData.transColor;
		let palette = imageData.palette;
		let outdata = indata;
		if (colorType === 3) dePalette(indata, outdata, width, height, palette);
		else {
			if (transColor) replaceTransparentColor(indata, outdata, width, height, transColor);
			if (depth !== 8 && !skipRescale) {
				if (depth === 16) outdata = Buffer.alloc(width * height * 4);
				scaleDepth(indata, outdata, width, height, depth);
			}
		}
		return outdata;
	};
}));
// node_modules/pngjs/lib/parser-async.js
var require_parser_async = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var util = (/* @__PURE__ */ __require())("util");
	var zlib = (/* @__PURE__ */ __require())("zlib");
	var ChunkStream = require_chunkstream();
	var FilterAsync = require_filter_parse_async();
	var Parser = require_parser();
	var bitmapper = require_bitmapper();
	var formatNormaliser = require_format_normaliser();
	var ParserAsync = module.exports = function(options) {
		ChunkStream.call(this);
		this._parser = new Parser(options, {
			read: this.read.bind(this),
			error: this._handleError.bind(this),
			metadata: this._handleMetaData.bind(this),
			gamma: this.emit.bind(this, "gamma"),
			palette: this._handlePalette.bind(this),
			transColor: this._handleTransColor.bind(this),
			finished: this._finished.bind(this),
			inflateData: this._inflateData.bind(this),
			simpleTransparency: this._simpleTransparency.bind(this),
			headersFinished: this._headersFinished.bind(this)
		});
		this._options = options;
		this.writable = true;
		this._parser.start();
	};
	util.inherits(ParserAsync, ChunkStream);
	ParserAsync.prototype._handleError = function(err) {
		this.emit("error", err);
		this.writable = false;
		this.destroy();
		if (this._inflate && this._inflate.destroy) this._inflate.destroy();
		if (this._filter) {
			this._filter.destroy();
			this._filter.on("error", function() {});
		}
		this.errord = true;
	};
	ParserAsync.prototype._inflateData = function(data) {
		if (!this._inflate) {
			if (this._bitmapInfo.interlace) {
				this._inflate = zlib.createInflate();
				this._inflate.on("error", this.emit.bind(this, "error"));
				this._filter.on("complete", this._complete.bind(this));
				this._inflate.pipe(this._filter);
			} else {
				let imageSize = ((this._bitmapInfo.width * this._bitmapInfo.bpp * this._bitmapInfo.depth + 7 >> 3) + 1) * this._bitmapInfo.height;
				let chunkSize = Math.max(imageSize, zlib.Z_MIN_CHUNK);
				this._inflate = zlib.createInflate({ chunkSize });
				let leftToInflate = imageSize;
				let emitError = this.emit.bind(this, "error");
				this._inflate.on("error", function(err) {
					if (!leftToInflate) return;
					emitError(err);
				});
				this._filter.on("complete", this._complete.bind(this));
				let filterWrite = this._filter.write.bind(this._filter);
				this._inflate.on("data", function(chunk) {
					if (!leftToInflate) return;
					if (chunk.length > leftToInflate) chunk = chunk.slice(0, leftToInflate);
					leftToInflate -= chunk.length;
					filterWrite(chunk);
				});
				this._inflate.on("end", this._filter.end.bind(this._filter));
			}
		}
		this._inflate.write(data);
	};
	ParserAsync.prototype._handleMetaData = function(metaData) {
		this._metaData = metaData;
		this._bitmapInfo = Object.create(metaData);
		this._filter = new FilterAsync(this._bitmapInfo);
	};
	ParserAsync.prototype._handleTransColor = function(transColor) {
		this._bitmapInfo.transColor = transColor;
	};
	ParserAsync.prototype._handlePalette = function(palette) {
		this._bitmapInfo.palette = palette;
	};
	ParserAsync.prototype._simpleTransparency = function() {
		this._metaData.alpha = true;
	};
	ParserAsync.prototype._headersFinished = function() {
		this.emit("metadata", this._metaData);
	};
	ParserAsync.prototype._finished = function() {
		if (this.errord) return;
		if (!this._inflate) this.emit("error", "No Inflate block");
		else this._inflate.end();
	};
	ParserAsync.prototype._complete = function(filteredData) {
		if (this.errord) return;
		let normalisedBitmapData;
		try {
			let bitmapData = bitmapper.dataToBitMap(filteredData, this._bitmapInfo);
			normalisedBitmapData = formatNormaliser(bitmapData, this._bitmapInfo, this._options.skipRescale);
			bitmapData = null;
		} catch (ex) {
			this._handleError(ex);
			return;
		}
		this.emit("parsed", normalisedBitmapData);
	};
}));
// node_modules/pngjs/lib/bitpacker.js
var require_bitpacker = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var constants = require_constants();
	module.exports = function(dataIn, width, height, options) {
		let outHasAlpha = [constants.COLORTYPE_COLOR_ALPHA, constants.COLORTYPE_ALPHA].indexOf(options.colorType) !== -1;
		if (options.colorType === options.inputColorType) {
			let bigEndian = (function() {
				let buffer = /* @__PURE__ */ new ArrayBuffer(2);
				new DataView(buffer).setInt16(0, 256, true);
				return new Int16Array(buffer)[0] !== 256;
			})();
			if (options.bitDepth === 8 || options.bitDepth === 16 && bigEndian) return dataIn;
		}
		let data = options.bitDepth !== 16 ? dataIn : new Uint16Array(dataIn.buffer);
		let maxValue = 255;
		let inBpp = constants.COLORTYPE_TO_BPP_MAP[options.inputColorType];
		if (inBpp === 4 && !options.inputHasAlpha) inBpp = 3;
		let outBpp = constants.COLORTYPE_TO_BPP_MAP[options.colorType];
		if (options.bitDepth === 16) {
			maxValue = 65535;
			outBpp *= 2;
		}
		let outData = Buffer.alloc(width * height * outBpp);
		let inIndex = 0;
		let outIndex = 0;
		let bgColor = options.bgColor || {};
		if (bgColor.red === void 0) bgColor.red = maxValue;
		if (bgColor.green === void 0) bgColor.green = maxValue;
		if (bgColor.blue === void 0) bgColor.blue = maxValue;
		function getRGBA() {
			let red;
			let green;
			let blue;
			let alpha = maxValue;
			switch (options.inputColorType) {
				case constants.COLORTYPE_COLOR_ALPHA:
					alpha = data[inIndex + 3];
					red = data[inIndex];
					green = data[inIndex + 1];
					blue = data[inIndex + 2];
					break;
				case constants.COLORTYPE_COLOR:
					red = data[inIndex];
					green = data[inIndex + 1];
					blue = data[inIndex + 2];
					break;
				case constants.COLORTYPE_ALPHA:
					alpha = data[inIndex + 1];
					red = data[inIndex];
					green = red;
					blue = red;
					break;
				case constants.COLORTYPE_GRAYSCALE:
					red = data[inIndex];
					green = red;
					blue = red;
					break;
				default: throw new Error("input color type:" + options.inputColorType + " is not supported at present");
			}
			if (options.inputHasAlpha) {
				if (!outHasAlpha) {
					alpha /= maxValue;
					red = Math.min(Math.max(Math.round((1 - alpha) * bgColor.red + alpha * red), 0), maxValue);
					green = Math.min(Math.max(Math.round((1 - alpha) * bgColor.green + alpha * green), 0), maxValue);
					blue = Math.min(Math.max(Math.round((1 - alpha) * bgColor.blue + alpha * blue), 0), maxValue);
				}
			}
			return {
				red,
				green,
				blue,
				alpha
			};
		}
		for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) {
			let rgba = getRGBA(data, inIndex);
			switch (options.colorType) {
				case constants.COLORTYPE_COLOR_ALPHA:
				case constants.COLORTYPE_COLOR:
					if (options.bitDepth === 8) {
						outData[outIndex] = rgba.red;
						outData[outIndex + 1] = rgba.green;
						outData[outIndex + 2] = rgba.blue;
						if (outHasAlpha) outData[outIndex + 3] = rgba.alpha;
					} else {
						outData.writeUInt16BE(rgba.red, outIndex);
						outData.writeUInt16BE(rgba.green, outIndex + 2);
						outData.writeUInt16BE(rgba.blue, outIndex + 4);
						if (outHasAlpha) outData.writeUInt16BE(rgba.alpha, outIndex + 6);
					}
					break;
				case constants.COLORTYPE_ALPHA:
				case constants.COLORTYPE_GRAYSCALE: {
					let grayscale = (rgba.red + rgba.green + rgba.blue) / 3;
					if (options.bitDepth === 8) {
						outData[outIndex] = grayscale;
						if (outHasAlpha) outData[outIndex + 1] = rgba.alpha;
					} else {
						outData.writeUInt16BE(grayscale, outIndex);
						if (outHasAlpha) outData.writeUInt16BE(rgba.alpha, outIndex + 2);
					}
					break;
				}
				default: throw new Error("unrecognised color Type " + options.colorType);
			}
			inIndex += inBpp;
			outIndex += outBpp;
		}
		return outData;
	};
}));
// node_modules/pngjs/lib/filter-pack.js
var require_filter_pack = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var paethPredictor = require_paeth_predictor();
	function filterNone(pxData, pxPos, byteWidth, rawData, rawPos) {
		for (let x = 0; x < byteWidth; x++) rawData[rawPos + x] = pxData[pxPos + x];
	}
	function filterSumNone(pxData, pxPos, byteWidth) {
		let sum = 0;
		let length = pxPos + byteWidth;
		for (let i = pxPos; i < length; i++) sum += Math.abs(pxData[i]);
		return sum;
	}
	function filterSub(pxData, pxPos, byteWidth, rawData, rawPos, bpp) {
		for (let x = 0; x < byteWidth; x++) {
			let left = x >= bpp ? pxData[pxPos + x - bpp] : 0;
			let val = pxData[pxPos + x] - left;
			rawData[rawPos + x] = val;
		}
	}
	function filterSumSub(pxData, pxPos, byteWidth, bpp) {
		let sum = 0;
		for (let x = 0; x < byteWidth; x++) {
			let left = x >= bpp ? pxData[pxPos + x - bpp] : 0;
			let val = pxData[pxPos + x] - left;
			sum += Math.abs(val);
		}
		return sum;
	}
	function filterUp(pxData, pxPos, byteWidth, rawData, rawPos) {
		for (let x = 0; x < byteWidth; x++) {
			let up = pxPos > 0 ? pxData[pxPos + x - byteWidth] : 0;
			let val = pxData[pxPos + x] - up;
			rawData[rawPos + x] = val;
		}
	}
	function filterSumUp(pxData, pxPos, byteWidth) {
		let sum = 0;
		let length = pxPos + byteWidth;
		for (let x = pxPos; x < length; x++) {
			let up = pxPos > 0 ? pxData[x - byteWidth] : 0;
			let val = pxData[x] - up;
			sum += Math.abs(val);
		}
		return sum;
	}
	function filterAvg(pxData, pxPos, byteWidth, rawData, rawPos, bpp) {
		for (let x = 0; x < byteWidth; x++) {
			let left = x >= bpp ? pxData[pxPos + x - bpp] : 0;
			let up = pxPos > 0 ? pxData[pxPos + x - byteWidth] : 0;
			let val = pxData[pxPos + x] - (left + up >> 1);
			rawData[rawPos + x] = val;
		}
	}
	function filterSumAvg(pxData, pxPos, byteWidth, bpp) {
		let sum = 0;
		for (let x = 0; x < byteWidth; x++) {
			let left = x >= bpp ? pxData[pxPos + x - bpp] : 0;
			let up = pxPos > 0 ? pxData[pxPos + x - byteWidth] : 0;
			let val = pxData[pxPos + x] - (left + up >> 1);
			sum += Math.abs(val);
		}
		return sum;
	}
	function filterPaeth(pxData, pxPos, byteWidth, rawData, rawPos, bpp) {
		for (let x = 0; x < byteWidth; x++) {
			let left = x >= bpp ? pxData[pxPos + x - bpp] : 0;
			let up = pxPos > 0 ? pxData[pxPos + x - byteWidth] : 0;
			let upleft = pxPos > 0 && x >= bpp ? pxData[pxPos + x - (byteWidth + bpp)] : 0;
			let val = pxData[pxPos + x] - paethPredictor(left, up, upleft);
			rawData[rawPos + x] = val;
		}
	}
	function filterSumPaeth(pxData, pxPos, byteWidth, bpp) {
		let sum = 0;
		for (let x = 0; x < byteWidth; x++) {
			let left = x >= bpp ? pxData[pxPos + x - bpp] : 0;
			let up = pxPos > 0 ? pxData[pxPos + x - byteWidth] : 0;
			let upleft = pxPos > 0 && x >= bpp ? pxData[pxPos + x - (byteWidth + bpp)] : 0;
			let val = pxData[pxPos + x] - paethPredictor(left, up, upleft);
			sum += Math.abs(val);
		}
		return sum;
	}
	var filters = {
		0: filterNone,
		1: filterSub,
		2: filterUp,
		3: filterAvg,
		4: filterPaeth
	};
	var filterSums = {
		0: filterSumNone,
		1: filterSumSub,
		2: filterSumUp,
		3: filterSumAvg,
		4: filterSumPaeth
	};
	module.exports = function(pxData, width, height, options, bpp) {
		let filterTypes;
		if (!("filterType" in options) || options.filterType === -1) filterTypes = [
			0,
			1,
			2,
			3,
			4
		];
		else if (typeof options.filterType === "number") filterTypes = [options.filterType];
		else throw new Error("unrecognised filter types");
		if (options.bitDepth === 16) bpp *= 2;
		let byteWidth = width * bpp;
		let rawPos = 0;
		let pxPos = 0;
		let rawData = Buffer.alloc((byteWidth + 1) * height);
		let sel = filterTypes[0];
		for (let y = 0; y < height; y++) {
			if (filterTypes.length > 1) {
				let min = 1e400;
				for (let i = 0; i < filterTypes.length; i++) {
					let sum = filterSums[filterTypes[i]](pxData, pxPos, byteWidth, bpp);
					if (sum < min) {
						sel = filterTypes[i];
						min = sum;
					}
				}
			}
			rawData[rawPos] = sel;
			rawPos++;
			filters[sel](pxData, pxPos, byteWidth, rawData, rawPos, bpp);
			rawPos += byteWidth;
			pxPos += byteWidth;
		}
		return rawData;
	};
}));
// node_modules/pngjs/lib/packer.js
var require_packer = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var constants = require_constants();
	var CrcStream = require_crc();
	var bitPacker = require_bitpacker();
	var filter = require_filter_pack();
	var zlib = (/* @__PURE__ */ __require())("zlib");
	var Packer = module.exports = function(options) {
		this._options = options;
		options.deflateChunkSize = options.deflateChunkSize || 32768;
		options.deflateLevel = options.deflateLevel != null ? options.deflateLevel : 9;
		options.deflateStrategy = options.deflateStrategy != null ? options.deflateStrategy : 3;
		options.inputHasAlpha = options.inputHasAlpha != null ? options.inputHasAlpha : true;
		options.deflateFactory = options.deflateFactory || zlib.createDeflate;
		options.bitDepth = options.bitDepth || 8;
		options.colorType = typeof options.colorType === "number" ? options.colorType : constants.COLORTYPE_COLOR_ALPHA;
		options.inputColorType = typeof options.inputColorType === "number" ? options.inputColorType : constants.COLORTYPE_COLOR_ALPHA;
		if ([
			constants.COLORTYPE_GRAYSCALE,
			constants.COLORTYPE_COLOR,
			constants.COLORTYPE_COLOR_ALPHA,
			constants.COLORTYPE_ALPHA
		].indexOf(options.colorType) === -1) throw new Error("option color type:" + options.colorType + " is not supported at present");
		if ([
			constants.COLORTYPE_GRAYSCALE,
			constants.COLORTYPE_COLOR,
			constants.COLORTYPE_COLOR_ALPHA,
			constants.COLORTYPE_ALPHA
		].indexOf(options.inputColorType) === -1) throw new Error("option input color type:" + options.inputColorType + " is not supported at present");
		if (options.bitDepth !== 8 && options.bitDepth !== 16) throw new Error("option bit depth:" + options.bitDepth + " is not supported at present");
	};
	Packer.prototype.getDeflateOptions = function() {
		return {
			chunkSize: this._options.deflateChunkSize,
			level: this._options.deflateLevel,
			strategy: this._options.deflateStrategy
		};
	};
	Packer.prototype.createDeflate = function() {
		return this._options.deflateFactory(this.getDeflateOptions());
	};
	Packer.prototype.filterData = function(data, width, height) {
		let packedData = bitPacker(data, width, height, this._options);
		let bpp = constants.COLORTYPE_TO_BPP_MAP[this._options.colorType];
		return filter(packedData, width, height, this._options, bpp);
	};
	Packer.prototype._packChunk = function(type, data) {
		let len = data ? data.length : 0;
		let buf = Buffer.alloc(len + 12);
		buf.writeUInt32BE(len, 0);
		buf.writeUInt32BE(type, 4);
		if (data) data.copy(buf, 8);
		buf.writeInt32BE(CrcStream.crc32(buf.slice(4, buf.length - 4)), buf.length - 4);
		return buf;
	};
	Packer.prototype.packGAMA = function(gamma) {
		let buf = Buffer.alloc(4);
		buf.writeUInt32BE(Math.floor(gamma * constants.GAMMA_DIVISION), 0);
		return this._packChunk(constants.TYPE_gAMA, buf);
	};
	Packer.prototype.packIHDR = function(width, height) {
		let buf = Buffer.alloc(13);
		buf.writeUInt32BE(width, 0);
		buf.writeUInt32BE(height, 4);
		buf[8] = this._options.bitDepth;
		buf[9] = this._options.colorType;
		buf[10] = 0;
		buf[11] = 0;
		buf[12] = 0;
		return this._packChunk(constants.TYPE_IHDR, buf);
	};
	Packer.prototype.packIDAT = function(data) {
		return this._packChunk(constants.TYPE_IDAT, data);
	};
	Packer.prototype.packIEND = function() {
		return this._packChunk(constants.TYPE_IEND, null);
	};
}));
// node_modules/pngjs/lib/packer-async.js
var require_packer_async = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var util = (/* @__PURE__ */ __require())("util");
	var Stream = (/* @__PURE__ */ __require())("stream");
	var constants = require_constants();
	var Packer = require_packer();
	var PackerAsync = module.exports = function(opt) {
		Stream.call(this);
		let options = opt || {};
		this._packer = new Packer(options);
		this._deflate = this._packer.createDeflate();
		this.readable = true;
	};
	util.inherits(PackerAsync, Stream);
	PackerAsync.prototype.pack = function(data, width, height, gamma) {
		this.emit("data", Buffer.from(constants.PNG_SIGNATURE));
		this.emit("data", this._packer.packIHDR(width, height));
		if (gamma) this.emit("data", this._packer.packGAMA(gamma));
		let filteredData = this._packer.filterData(data, width, height);
		this._deflate.on("error", this.emit.bind(this, "error"));
		this._deflate.on("data", function(compressedData) {
			this.emit("data", this._packer.packIDAT(compressedData));
		}.bind(this));
		this._deflate.on("end", function() {
			this.emit("data", this._packer.packIEND());
			this.emit("end");
		}.bind(this));
		this._deflate.end(filteredData);
	};
}));
// node_modules/pngjs/lib/sync-inflate.js
var require_sync_inflate = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var assert = (/* @__PURE__ */ __require())("assert").ok;
	var zlib = (/* @__PURE__ */ __require())("zlib");
	var util = (/* @__PURE__ */ __require())("util");
	var kMaxLength = (/* @__PURE__ */ __require())("buffer").kMaxLength;
	function Inflate(opts) {
		if (!(this instanceof Inflate)) return new Inflate(opts);
		if (opts && opts.chunkSize < zlib.Z_MIN_CHUNK) opts.chunkSize = zlib.Z_MIN_CHUNK;
		zlib.Inflate.call(this, opts);
		this._offset = this._offset === void 0 ? this._outOffset : this._offset;
		this._buffer = this._buffer || this._outBuffer;
		if (opts && opts.maxLength != null) this._maxLength = opts.maxLength;
	}
	function createInflate(opts) {
		return new Inflate(opts);
	}
	function _close(engine, callback) {
		if (callback) process.nextTick(callback);
		if (!engine._handle) return;
		engine._handle.close();
		engine._handle = null;
	}
	Inflate.prototype._processChunk = function(chunk, flushFlag, asyncCb) {
		if (typeof asyncCb === "function") return zlib.Inflate._processChunk.call(this, chunk, flushFlag, asyncCb);
		let self = this;
		let availInBefore = chunk && chunk.length;
		let availOutBefore = this._chunkSize - this._offset;
		let leftToInflate = this._maxLength;
		let inOff = 0;
		let buffers = [];
		let nread = 0;
		let error;
		this.on("error", function(err) {
			error = err;
		});
		function handleChunk(availInAfter, availOutAfter) {
			if (self._hadError) return;
			let have = availOutBefore - availOutAfter;
			assert(have >= 0, "have should not go down");
			if (have > 0) {
				let out = self._buffer.slice(self._offset, self._offset + have);
				self._offset += have;
				if (out.length > leftToInflate) out = out.slice(0, leftToInflate);
				buffers.push(out);
				nread += out.length;
				leftToInflate -= out.length;
				if (leftToInflate === 0) return false;
			}
			if (availOutAfter === 0 || self._offset >= self._chunkSize) {
				availOutBefore = self._chunkSize;
				self._offset = 0;
				self._buffer = Buffer.allocUnsafe(self._chunkSize);
			}
			if (availOutAfter === 0) {
				inOff += availInBefore - availInAfter;
				availInBefore = availInAfter;
				return true;
			}
			return false;
		}
		assert(this._handle, "zlib binding closed");
		let res;
		do {
			res = this._handle.writeSync(flushFlag, chunk, inOff, availInBefore, this._buffer, this._offset, availOutBefore);
			res = res || this._writeState;
		} while (!this._hadError && handleChunk(res[0], res[1]));
		if (this._hadError) throw error;
		if (nread >= kMaxLength) {
			_close(this);
			throw new RangeError("Cannot create final Buffer. It would be larger than 0x" + kMaxLength.toString(16) + " bytes");
		}
		let buf = Buffer.concat(buffers, nread);
		_close(this);
		return buf;
	};
	util.inherits(Inflate, zlib.Inflate);
	function zlibBufferSync(engine, buffer) {
		if (typeof buffer === "string") buffer = Buffer.from(buffer);
		if (!(buffer instanceof Buffer)) throw new TypeError("Not a string or buffer");
		let flushFlag = engine._finishFlushFlag;
		if (flushFlag == null) flushFlag = zlib.Z_FINISH;
		return engine._processChunk(buffer, flushFlag);
	}
	function inflateSync(buffer, opts) {
		return zlibBufferSync(new Inflate(opts), buffer);
	}
	module.exports = exports = inflateSync;
	exports.Inflate = Inflate;
	exports.createInflate = createInflate;
	exports.inflateSync = inflateSync;
}));
// node_modules/pngjs/lib/sync-reader.js
var require_sync_reader = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var SyncReader = module.exports = function(buffer) {
		this._buffer = buffer;
		this._reads = [];
	};
	SyncReader.prototype.read = function(length, callback) {
		this._reads.push({
			length: Math.abs(length),
			allowLess: length < 0,
			func: callback
		});
	};
	SyncReader.prototype.process = function() {
		while (this._reads.length > 0 && this._buffer.length) {
			let read = this._reads[0];
			if (this._buffer.length && (this._buffer.length >= read.length || read.allowLess)) {
				this._reads.shift();
				let buf = this._buffer;
				this._buffer = buf.slice(read.length);
				read.func.call(this, buf.slice(0, read.length));
			} else break;
		}
		if (this._reads.length > 0) throw new Error("There are some read requests waitng on finished stream");
		if (this._buffer.length > 0) throw new Error("unrecognised content at end of stream");
	};
}));
// node_modules/pngjs/lib/filter-parse-sync.js
var require_filter_parse_sync = /* @__PURE__ */ __commonJSMin(((exports) => {
	var SyncReader = require_sync_reader();
	var Filter = require_filter_parse();
	exports.process = function(inBuffer, bitmapInfo) {
		let outBuffers = [];
		let reader = new SyncReader(inBuffer);
		new Filter(bitmapInfo, {
			read: reader.read.bind(reader),
			write: function(bufferPart) {
				outBuffers.push(bufferPart);
			},
			complete: function() {}
		}).start();
		reader.process();
		return Buffer.concat(outBuffers);
	};
}));
// node_modules/pngjs/lib/parser-sync.js
var require_parser_sync = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var hasSyncZlib = true;
	var zlib = (/* @__PURE__ */ __require())("zlib");
	var inflateSync = require_sync_inflate();
	if (!zlib.deflateSync) hasSyncZlib = false;
	var SyncReader = require_sync_reader();
	var FilterSync = require_filter_parse_sync();
	var Parser = require_parser();
	var bitmapper = require_bitmapper();
	var formatNormaliser = require_format_normaliser();
	module.exports = function(buffer, options) {
		if (!hasSyncZlib) throw new Error("To use the sync capability of this library in old node versions, please pin pngjs to v2.3.0");
		let err;
		function handleError(_err_) {
			err = _err_;
		}
		let metaData;
		function handleMetaData(_metaData_) {
			metaData = _metaData_;
		}
		function handleTransColor(transColor) {
			metaData.transColor = transColor;
		}
		function handlePalette(palette) {
			metaData.palette = palette;
		}
		function handleSimpleTransparency() {
			metaData.alpha = true;
		}
		let gamma;
		function handleGamma(_gamma_) {
			gamma = _gamma_;
		}
		let inflateDataList = [];
		function handleInflateData(inflatedData) {
			inflateDataList.push(inflatedData);
		}
		let reader = new SyncReader(buffer);
		new Parser(options, {
			read: reader.read.bind(reader),
			error: handleError,
			metadata: handleMetaData,
			gamma: handleGamma,
			palette: handlePalette,
			transColor: handleTransColor,
			inflateData: handleInflateData,
			simpleTransparency: handleSimpleTransparency
		}).start();
		reader.process();
		if (err) throw err;
		let inflateData = Buffer.concat(inflateDataList);
		inflateDataList.length = 0;
		let inflatedData;
		if (metaData.interlace) inflatedData = zlib.inflateSync(inflateData);
		else {
			let imageSize = ((metaData.width * metaData.bpp * metaData.depth + 7 >> 3) + 1) * metaData.height;
			inflatedData = inflateSync(inflateData, {
				chunkSize: imageSize,
				maxLength: imageSize
			});
		}
		inflateData = null;
		if (!inflatedData || !inflatedData.length) throw new Error("bad png - invalid inflate data response");
		let unfilteredData = FilterSync.process(inflatedData, metaData);
		inflateData = null;
		let bitmapData = bitmapper.dataToBitMap(unfilteredData, metaData);
		unfilteredData = null;
		let normalisedBitmapData = formatNormaliser(bitmapData, metaData, options.skipRescale);
		metaData.data = normalisedBitmapData;
		metaData.gamma = gamma || 0;
		return metaData;
	};
}));
// node_modules/pngjs/lib/packer-sync.js
var require_packer_sync = /* @__PURE__ */ __commonJSMin(((exports, module) => {
	var hasSyncZlib = true;
	var zlib = (/* @__PURE__ */ __require())("zlib");
	if (!zlib.deflateSync) hasSyncZlib = false;
	var constants = require_constants();
	var Packer = require_packer();
	module.exports = function(metaData, opt) {
		if (!hasSyncZlib) throw new Error("To use the sync capability of this library in old node versions, please pin pngjs to v2.3.0");
		let packer = new Packer(opt || {});
		let chunks = [];
		chunks.push(Buffer.from(constants.PNG_SIGNATURE));
		chunks.push(packer.packIHDR(metaData.width, metaData.height));
		if (metaData.gamma) chunks.push(packer.packGAMA(metaData.gamma));
		let filteredData = packer.filterData(metaData.data, metaData.width, metaData.height);
		let compressedData = zlib.deflateSync(filteredData, packer.getDeflateOptions());
		filteredData = null;
		if (!compressedData || !compressedData.length) throw new Error("bad png - invalid compressed data response");
		chunks.push(packer.packIDAT(compressedData));
		chunks.push(packer.packIEND());
		return Buffer.concat(chunks);
	};
}));
// node_modules/pngjs/lib/png-sync.js
var require_png_sync = /* @__PURE__ */ __commonJSMin(((exports) => {
	var parse = require_parser_sync();
	var pack = require_packer_sync();
	exports.read = function(buffer, options) {
		return parse(buffer, options || {});
	};
	exports.write = function(png, options) {
		return pack(png, options);
	};
}));
// main/intake/pdf/png.ts
var import_png = (/* @__PURE__ */ __commonJSMin(((exports) => {
	var util = (/* @__PURE__ */ __require())("util");
	var Stream = (/* @__PURE__ */ __require())("stream");
	var Parser = require_parser_async();
	var Packer = require_packer_async();
	var PNGSync = require_png_sync();
	var PNG = exports.PNG = function(options) {
		Stream.call(this);
		options = options || {};
		this.width = options.width | 0;
		this.height = options.height | 0;
		this.data = this.width > 0 && this.height > 0 ? Buffer.alloc(4 * this.width * this.height) : null;
		if (options.fill && this.data) this.data.fill(0);
		this.gamma = 0;
		this.readable = this.writable = true;
		this._parser = new Parser(options);
		this._parser.on("error", this.emit.bind(this, "error"));
		this._parser.on("close", this._handleClose.bind(this));
		this._parser.on("metadata", this._metadata.bind(this));
		this._parser.on("gamma", this._gamma.bind(this));
		this._parser.on("parsed", function(data) {
			this.data = data;
			this.emit("parsed", data);
		}.bind(this));
		this._packer = new Packer(options);
		this._packer.on("data", this.emit.bind(this, "data"));
		this._packer.on("end", this.emit.bind(this, "end"));
		this._parser.on("close", this._handleClose.bind(this));
		this._packer.on("error", this.emit.bind(this, "error"));
	};
	util.inherits(PNG, Stream);
	PNG.sync = PNGSync;
	PNG.prototype.pack = function() {
		if (!this.data || !this.data.length) {
			this.emit("error", "No data provided");
			return this;
		}
		process.nextTick(function() {
			this._packer.pack(this.data, this.width, this.height, this.gamma);
		}.bind(this));
		return this;
	};
	PNG.prototype.parse = function(data, callback) {
		if (callback) {
			let onParsed, onError;
			onParsed = function(parsedData) {
				this.removeListener("error", onError);
				this.data = parsedData;
				callback(null, this);
			}.bind(this);
			onError = function(err) {
				this.removeListener("parsed", onParsed);
				callback(err, null);
			}.bind(this);
			this.once("parsed", onParsed);
			this.once("error", onError);
		}
		this.end(data);
		return this;
	};
	PNG.prototype.write = function(data) {
		this._parser.write(data);
		return true;
	};
	PNG.prototype.end = function(data) {
		this._parser.end(data);
	};
	PNG.prototype._metadata = function(metadata) {
		this.width = metadata.width;
		this.height = metadata.height;
		this.emit("metadata", metadata);
	};
	PNG.prototype._gamma = function(gamma) {
		this.gamma = gamma;
	};
	PNG.prototype._handleClose = function() {
		if (!this._parser.writable && !this._packer.readable) this.emit("close");
	};
	PNG.bitblt = function(src, dst, srcX, srcY, width, height, deltaX, deltaY) {
		srcX |= 0;
		srcY |= 0;
		width |= 0;
		height |= 0;
		deltaX |= 0;
		deltaY |= 0;
		if (srcX > src.width || srcY > src.height || srcX + width > src.width || srcY + height > src.height) throw new Error("bitblt reading outside image");
		if (deltaX > dst.width || deltaY > dst.height || deltaX + width > dst.width || deltaY + height > dst.height) throw new Error("bitblt writing outside image");
		for (let y = 0; y < height; y++) src.data.copy(dst.data, (deltaY + y) * dst.width + deltaX << 2, (srcY + y) * src.width + srcX << 2, (srcY + y) * src.width + srcX + width << 2);
	};
	PNG.prototype.bitblt = function(dst, srcX, srcY, width, height, deltaX, deltaY) {
		PNG.bitblt(this, dst, srcX, srcY, width, height, deltaX, deltaY);
		return this;
	};
	PNG.adjustGamma = function(src) {
		if (src.gamma) {
			for (let y = 0; y < src.height; y++) for (let x = 0; x < src.width; x++) {
				let idx = src.width * y + x << 2;
				for (let i = 0; i < 3; i++) {
					let sample = src.data[idx + i] / 255;
					sample = Math.pow(sample, 1 / 2.2 / src.gamma);
					src.data[idx + i] = Math.round(sample * 255);
				}
			}
			src.gamma = 0;
		}
	};
	PNG.prototype.adjustGamma = function() {
		PNG.adjustGamma(this);
	};
})))();
/** A picture that was just made is most often asked for next, in smaller sizes; reading it anew would take longer. */
var latest;
/** Kept for the next page: the collector lets buffers of this size pile up. */
var filteredRows = Buffer.alloc(0);
/** Unfiltered filteredRows suit pages of text. Every byte saved is one less to encrypt, send and store for each member. */
function encodePng(picture) {
	const { width, height, data } = picture;
	const rowLength = width * 4 + 1;
	if (filteredRows.length < rowLength * height) filteredRows = Buffer.alloc(rowLength * height);
	for (let row = 0; row < height; row++) {
		filteredRows[row * rowLength] = 0;
		filteredRows.set(data.subarray(row * width * 4, (row + 1) * width * 4), row * rowLength + 1);
	}
	const header = Buffer.from([
		0,
		0,
		0,
		0,
		0,
		0,
		0,
		0,
		8,
		6,
		0,
		0,
		0
	]);
	header.writeUInt32BE(width, 0);
	header.writeUInt32BE(height, 4);
	const png = Buffer.concat([
		Buffer.from("PNG\r\n\n", "latin1"),
		chunk("IHDR", header),
		chunk("IDAT", deflateSync(filteredRows.subarray(0, rowLength * height))),
		chunk("IEND", Buffer.alloc(0))
	]);
	latest = {
		png,
		picture
	};
	return png;
}
function chunk(type, content) {
	const bytes = Buffer.alloc(content.length + 12);
	bytes.writeUInt32BE(content.length, 0);
	bytes.write(type, 4, "latin1");
	bytes.set(content, 8);
	bytes.writeUInt32BE(crc32(bytes.subarray(4, -4)), content.length + 8);
	return bytes;
}
var decodePng = (bytes) => latest && Buffer.compare(latest.png, bytes) === 0 ? latest.picture : import_png.PNG.sync.read(Buffer.from(bytes));
/** Each new pixel is the average of the whole ones that it covers: thin lines and small print fade but never vanish. */
function scaleDown({ width: fromWidth, height: fromHeight, data }, width, height) {
	const scaled = new Uint8Array(width * height * 4);
	const columns = edges(fromWidth, width);
	const rows = edges(fromHeight, height);
	let target = 0;
	for (let row = 0; row < height; row++) for (let column = 0; column < width; column++) {
		const [left, right, top, bottom] = [
			columns[column],
			columns[column + 1],
			rows[row],
			rows[row + 1]
		];
		let [red, green, blue, alpha] = [
			0,
			0,
			0,
			0
		];
		for (let y = top; y < bottom; y++) {
			let source = (y * fromWidth + left) * 4;
			for (let x = left; x < right; x++) {
				red += data[source++];
				green += data[source++];
				blue += data[source++];
				alpha += data[source++];
			}
		}
		const count = (right - left) * (bottom - top);
		scaled[target++] = red / count;
		scaled[target++] = green / count;
		scaled[target++] = blue / count;
		scaled[target++] = alpha / count;
	}
	return {
		width,
		height,
		data: scaled
	};
}
/** Where each new pixel along one side begins among the old ones, and where the last one ends. */
var edges = (from, to) => Int32Array.from({ length: to + 1 }, (_, index) => Math.floor(index * from / to));
// main/intake/pdf/pdf-engine.ts
var defaultRenderOptions = {
	scale: 2,
	backgroundColor: 0xffffffff,
	rotation: 0,
	maxSide: 4096
};
/** Tells the engine to write red, green, blue, alpha instead of blue first. */
var rgbaByteOrder = 16;
/** The one PDF engine of its thread, started by the first file. */
var PdfEngineHandler = class PdfEngineHandler {
	static instance;
	engine;
	starting;
	static getInstance() {
		this.instance ??= new PdfEngineHandler();
		return this.instance;
	}
	initialize() {
		this.starting ??= this.start().catch((error) => {
			this.starting = void 0;
			throw new Error("The PDF engine did not start", { cause: error });
		});
		return this.starting;
	}
	getEngine() {
		if (!this.engine) throw new Error("PDFHandler not initialized. Call initialize() first.");
		return this.engine;
	}
	async start() {
		this.engine = await startPdfium(await readEngineFile());
	}
};
/** The build puts the engine beside this script; run from source it lies in its package. */
async function readEngineFile() {
	const places = [() => fileURLToPath(new URL("pdfium.wasm", import.meta.url)), () => createRequire(import.meta.url).resolve("@embedpdf/pdfium/pdfium.wasm")];
	for (const place of places) try {
		return new Uint8Array(await readFile(place()));
	} catch {}
	throw new Error("The file pdfium.wasm could not be found");
}
/** Opens one file after another; each new one closes the one before. */
var PdfDocumentLoader = class {
	options;
	document;
	constructor(options) {
		this.options = {
			...defaultRenderOptions,
			...options
		};
	}
	async load(bytes) {
		const handler = PdfEngineHandler.getInstance();
		await handler.initialize();
		this.close();
		this.document = new PdfDocument(handler.getEngine(), bytes, this.options);
		return this.document;
	}
	close() {
		this.document?.close();
		this.document = void 0;
	}
};
var PdfDocument = class {
	engine;
	options;
	address;
	handle;
	isClosed = false;
	constructor(engine, bytes, options) {
		this.engine = engine;
		this.options = options;
		this.address = engine.memory.allocate(bytes.length);
		engine.memory.write(bytes, this.address);
		this.handle = engine.FPDF_LoadMemDocument(this.address, bytes.length, "");
		if (this.handle === 0) {
			engine.memory.free(this.address);
			throw new Error("Failed to load PDF document");
		}
	}
	get pageCount() {
		if (this.isClosed) throw new Error("Document is closed");
		return this.engine.FPDF_GetPageCount(this.handle);
	}
	page(index) {
		const { pageCount } = this;
		if (index < 0 || index >= pageCount) throw new Error(`Page index ${index} out of range (0-${pageCount - 1})`);
		return new PdfPage(this.engine, this.handle, index, this.options);
	}
	close() {
		if (this.isClosed) return;
		this.isClosed = true;
		this.engine.FPDF_CloseDocument(this.handle);
		this.engine.memory.free(this.address);
	}
};
var PdfPage = class {
	engine;
	document;
	index;
	options;
	constructor(engine, document, index, options) {
		this.engine = engine;
		this.document = document;
		this.index = index;
		this.options = options;
	}
	getText() {
		return this.open((page) => readPageText(this.engine, page));
	}
	/** The page as PNG. */
	toImage() {
		const { engine, options } = this;
		return this.open((page) => {
			const size = [engine.FPDF_GetPageWidthF(page), engine.FPDF_GetPageHeightF(page)];
			const scale = Math.min(options.scale, options.maxSide / Math.max(...size));
			const [width, height] = size.map((points) => Math.max(1, Math.floor(points * scale)));
			const bitmap = engine.FPDFBitmap_Create(width, height, 0);
			if (bitmap === 0) throw new Error(`No memory for a picture of ${width} x ${height} pixels`);
			try {
				engine.FPDFBitmap_FillRect(bitmap, 0, 0, width, height, options.backgroundColor);
				engine.FPDF_RenderPageBitmap(bitmap, page, 0, 0, width, height, options.rotation, rgbaByteOrder);
				const start = engine.FPDFBitmap_GetBuffer(bitmap);
				return encodePng({
					width,
					height,
					data: engine.memory.read(start, width * height * 4)
				});
			} finally {
				engine.FPDFBitmap_Destroy(bitmap);
			}
		});
	}
	open(use) {
		const page = this.engine.FPDF_LoadPage(this.document, this.index);
		if (page === 0) throw new Error(`Failed to load page ${this.index}`);
		try {
			return use(page);
		} finally {
			this.engine.FPDF_ClosePage(page);
		}
	}
};
// main/intake/pdf/pdf-thread.ts
async function readPage(bytes, index, image) {
	if (bytes.length === 0) throw new Error("PDF data was empty");
	const loader = new PdfDocumentLoader(image);
	try {
		const document = await loader.load(bytes);
		const { pageCount } = document;
		if (pageCount === 0) return { text: {
			textContent: "",
			pageCount
		} };
		const page = document.page(index);
		return {
			text: {
				textContent: page.getText(),
				pageCount
			},
			image: image && page.toImage()
		};
	} finally {
		loader.close();
	}
}
/** Looks at the last dictionary of the file, where a protected one names its encryption. */
function isEncryptedPdf(bytes) {
	const file = Buffer.from(bytes.buffer, bytes.byteOffset, bytes.byteLength);
	const [start, end] = [file.lastIndexOf("<<"), file.lastIndexOf(">>")].map((at) => Math.max(0, at)).toSorted((a, b) => a - b);
	return file.subarray(start, end).includes("/Encrypt");
}
answerTasks({
	async extractPdfText(bytes) {
		return (await readPage(bytes, 0)).text;
	},
	async extractPdfFirstPage(bytes, { pageNumber = 1, dpi = 300, ...options } = {}) {
		return readPage(bytes, pageNumber - 1, isEncryptedPdf(bytes) ? void 0 : {
			...options,
			scale: dpi / 72
		});
	},
	/** The PNG in several sizes, each given by its longer side. */
	scalePicture(png, longerSides) {
		let picture = decodePng(png);
		const { width, height } = picture;
		const scaled = /* @__PURE__ */ new Map();
		for (const side of longerSides.toSorted((a, b) => b - a)) {
			const scale = side / Math.max(width, height);
			const scaledSide = (pixels) => Math.max(1, Math.round(pixels * scale));
			picture = scaleDown(picture, scaledSide(width), scaledSide(height));
			scaled.set(side, encodePng(picture));
		}
		return longerSides.flatMap((side) => scaled.get(side) ?? []);
	}
});
export {};

//# sourceMappingURL=pdf-thread.js.map