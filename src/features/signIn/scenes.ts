import type { ScenesOf } from '../../platform/navigation'

export const signInScenes = {
  // One of these two is the first thing that a user sees, so they come with the frame. The other's code doesn't run.
  /* eslint-disable @typescript-eslint/no-require-imports */
  LoginContainer: async () => require('./LoginContainer') as typeof import('./LoginContainer'),
  ReLoginContainer: async () => require('./ReLoginContainer') as typeof import('./ReLoginContainer'),
  /* eslint-enable @typescript-eslint/no-require-imports */
  ResetPassword: () => import('./ResetPassword'),
  ChangePasswordContainer: () => import('./ChangePasswordContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof signInScenes> {}
}
