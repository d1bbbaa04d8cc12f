import { downloadAndOpen, forgetFiles } from './files'

const mockDownload = jest.fn<Promise<object>, unknown[]>(async () => ({ uri: 'file:///opened' }))
const mockCache: object[] = []
const mockForgotten: string[] = []
jest.mock('react-native-blob-util', () => ({
  ios: { openDocument: async () => {} },
  fs: { dirs: { SDCardDir: '/sdcard/of/application' } },
}))
jest.mock('expo-file-system', () => {
  const File = jest.fn((_, name) => ({ name }))
  return {
    Paths: { cache: { list: () => mockCache } },
    Directory: jest.fn((place, name = place) => ({
      name,
      exists: true,
      create() {},
      delete: () => mockForgotten.push(name),
    })),
    File: Object.assign(File, {
      // The wrapper looks mockDownload up only when it is called: Jest moves the mock above the
      // constants, which may not be set yet when the factory runs.
      downloadFileAsync: (...given: unknown[]) => mockDownload(...given),
    }),
  }
})

it('fetches a file whose name Android would refuse in an address or a path', async () => {
  // What is encoded already, such as %20 and %2F, must not be encoded twice; only the blank and
  // the brackets change. In the name, both brackets and the question mark each become an
  // underscore: "_1__".
  await downloadAndOpen('https://files.example/Hotel%20%26 taxi [1].pdf?key=a%2Fb', 'Hotel & taxi [1]?.pdf', () => true)
  expect(mockDownload).toHaveBeenCalledWith(
    'https://files.example/Hotel%20%26%20taxi%20%5B1%5D.pdf?key=a%2Fb',
    { name: 'Hotel & taxi _1__.pdf' },
    expect.objectContaining({ idempotent: true }),
  )
})

it("forgets the user's files at the logout, and leaves alone what others keep in the cache", async () => {
  for (const name of ['WebView', 'payslip.pdf', 'DocumentPicker', 'ImagePicker', 'letter.pdf.tmp']) {
    const remove = () => {
      // One file that can't be deleted must not keep the later ones from going.
      if (name === 'payslip.pdf') throw new Error('It is open.')
      mockForgotten.push(name)
    }
    mockCache.push({ name, exists: true, delete: remove })
  }
  await forgetFiles()
  // The folder of opened files comes first, then Android's folder, then the cache in its own
  // order. WebView is missing because it is on no list, the payslip because its deletion failed.
  expect(mockForgotten).toEqual([
    'opened',
    'file:///sdcard/of/application',
    'DocumentPicker',
    'ImagePicker',
    'letter.pdf.tmp',
  ])
})
