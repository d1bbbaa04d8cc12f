/*
 * Plays a file system on one flat Map from URI to bytes, `device.files`. File and folder objects
 * hold nothing but their URI and look it up at each call, so two objects with the same URI agree,
 * and pickers and downloads meet in the same place.
 */
import { Emitter } from './createStandIns'
import type { Device } from './Device'

/** The phone's files, as Expo's library wants them: its own classes extend these. */
export function fileSystem(device: Device) {
  const { files } = device

  class FileSystemFile extends Emitter {
    constructor(readonly uri: string) {
      super()
    }
    get exists() {
      return files.has(this.uri)
    }
    get size() {
      return files.get(this.uri)?.length
    }
    get contentUri() {
      return this.uri
    }
    validatePath() {}
    write(content: string, { encoding }: { encoding?: BufferEncoding } = {}) {
      // Without an encoding the text is stored as UTF-8; with "base64" it is decoded to the bytes
      // it stands for.
      files.set(this.uri, Buffer.from(content, encoding))
    }
    delete() {
      if (!files.delete(this.uri)) throw new Error(`There is no file ${this.uri} to delete`)
    }
    async base64() {
      const content = files.get(this.uri)
      // Only a missing file fails: an empty one is still an object, and reads as an empty text.
      if (!content) throw new Error(`There is no file ${this.uri} to read`)
      return Buffer.from(content).toString('base64')
    }
  }

  /** A folder is there as long as a file lies in it. */
  class FileSystemDirectory extends Emitter {
    constructor(readonly uri: string) {
      super()
    }
    private inside() {
      return [...files.keys()].filter((uri) => uri.startsWith(`${this.uri.replace(/\/$/, '')}/`))
    }
    get exists() {
      return this.inside().length > 0
    }
    validatePath() {}
    create() {}
    delete() {
      for (const uri of this.inside()) files.delete(uri)
    }
    listAsRecords() {
      const names = new Set(this.inside().map((uri) => uri.slice(this.uri.length).replace(/\/.*/, '/')))
      return [...names].map((name) => ({ isDirectory: name.endsWith('/'), uri: this.uri + name }))
    }
  }

  return {
    FileSystemFile,
    FileSystemDirectory,
    cacheDirectory: 'file:///cache/',
    documentDirectory: 'file:///documents/',
    async downloadFileAsync(url: string, { uri }: FileSystemFile) {
      const reply = await device.request(url)
      // A reply such as 404 doesn't reject by itself; without this, the error page would be stored
      // as the file.
      if (!reply.ok) throw new Error(`Unable to download: ${reply.status}`)
      files.set(uri, new Uint8Array(await reply.arrayBuffer()))
      return uri
    },
  }
}
