import { currentLanguage } from '#main/language.ts';

/** Texts that the main process shows by itself: in menus, window titles and the system's dialogs. */
const mainMenuTexts = {
  en: {
    file: 'File',
    quit: 'Quit',
    view: 'View',
    checkUpdates: 'Check for Updates',
    openLogs: 'Open Logs Folder',
    importDocumentsMenu: 'Import Documents…',
    importDocuments: 'Import Documents',
    selectPdfs: 'Select PDF documents to import',
    pdfDocuments: 'PDF Documents',
    selectExportFolder: 'Select Export Destination',
    choose: 'Choose',
    browserTitle: 'Quillkite Browser',
  },
  de: {
    file: 'Datei',
    quit: 'Beenden',
    view: 'Ansicht',
    checkUpdates: 'Nach Updates suchen',
    openLogs: 'Protokollordner öffnen',
    importDocumentsMenu: 'Dokumente importieren …',
    importDocuments: 'Dokumente importieren',
    selectPdfs: 'PDF-Dokumente zum Importieren auswählen',
    pdfDocuments: 'PDF-Dokumente',
    selectExportFolder: 'Exportziel auswählen',
    choose: 'Auswählen',
    browserTitle: 'Quillkite Browser',
  },
  fr: {
    file: 'Fichier',
    quit: 'Quitter',
    view: 'Affichage',
    checkUpdates: 'Rechercher des mises à jour',
    openLogs: 'Ouvrir le dossier des journaux',
    importDocumentsMenu: 'Importer des documents…',
    importDocuments: 'Importer des documents',
    selectPdfs: 'Choisissez les documents PDF à importer',
    pdfDocuments: 'Documents PDF',
    selectExportFolder: 'Choisir la destination d’export',
    choose: 'Choisir',
    browserTitle: 'Navigateur Quillkite',
  },
  es: {
    file: 'Archivo',
    quit: 'Salir',
    view: 'Ver',
    checkUpdates: 'Buscar actualizaciones',
    openLogs: 'Abrir carpeta de registros',
    importDocumentsMenu: 'Importar documentos…',
    importDocuments: 'Importar documentos',
    selectPdfs: 'Selecciona documentos PDF para importar',
    pdfDocuments: 'Documentos PDF',
    selectExportFolder: 'Seleccionar destino de exportación',
    choose: 'Elegir',
    browserTitle: 'Navegador de Quillkite',
  },
};

/** In the language that the user has chosen by now. */
export function mainMenuText(key: keyof typeof mainMenuTexts.en): string {
  return mainMenuTexts[currentLanguage()][key];
}
