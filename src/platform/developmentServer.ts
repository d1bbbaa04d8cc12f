import Constants from 'expo-constants'

/** The computer that serves the development build also runs the development server. */
export const developmentServer = (): string => `http://${Constants.expoConfig?.hostUri ?? 'localhost:8081'}/`
