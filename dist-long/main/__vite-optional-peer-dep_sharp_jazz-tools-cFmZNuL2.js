// __vite-optional-peer-dep:sharp:jazz-tools
var __vite_optional_peer_dep_sharp_jazz_tools_default = {};
// Runs while the module is evaluated, so the import itself fails and no importer receives the
// empty default.
throw new Error(`Could not resolve "sharp" imported by "jazz-tools". Is it installed?`);
export { __vite_optional_peer_dep_sharp_jazz_tools_default as default };

//# sourceMappingURL=__vite-optional-peer-dep_sharp_jazz-tools-cFmZNuL2.js.map
