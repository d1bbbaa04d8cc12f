import { type TurboModule, TurboModuleRegistry } from 'react-native'

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null }
}

/** The computer that a development build gets its code from also runs the development server. */
export function developmentServer(): string {
  const code = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL
  return `${code?.match(/^https?:\/\/[^/]+/)?.[0] ?? 'http://localhost:8081'}/`
}
