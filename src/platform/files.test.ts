import { downloadAndOpen } from './files'

const mockDownload = jest.fn<Promise<object>, unknown[]>(async () => ({ uri: 'file:///opened' }))
jest.mock('react-native-blob-util', () => ({ ios: { openDocument: async () => {} } }))
jest.mock('expo-file-system', () => {
  const File = jest.fn((_, name) => ({ name }))
  return {
    Paths: {},
    Directory: jest.fn(() => ({ create() {} })),
    File: Object.assign(File, {
      downloadFileAsync: (...given: unknown[]) => mockDownload(...given),
    }),
  }
})

it('fetches a file whose name Android would refuse in an address or a path', async () => {
  await downloadAndOpen('https://files.example/Hotel%20%26 taxi [1].pdf?key=a%2Fb', 'Hotel & taxi [1]?.pdf')
  expect(mockDownload).toHaveBeenCalledWith(
    'https://files.example/Hotel%20%26%20taxi%20%5B1%5D.pdf?key=a%2Fb',
    { name: 'Hotel & taxi _1__.pdf' },
    expect.objectContaining({ idempotent: true }),
  )
})
