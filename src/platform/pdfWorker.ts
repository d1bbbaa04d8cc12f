import 'pdfjs-dist/legacy/build/pdf.worker.mjs'

/** Reads PDF files beside the page's own thread. The library asks for its address, which the tools tell pages alone. */
Object.assign(globalThis, { __ExpoImportMetaRegistry: { url: location.href } })
