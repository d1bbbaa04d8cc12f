const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { require: requireTypeScript } = require('tsx/cjs/api')

const config = getDefaultConfig(__dirname)
const { exp } = getConfig(__dirname)

// The settings are written into the code, so code that was made with others can't serve again.
config.cacheVersion = JSON.stringify(exp)

// A module runs when it is first used, which brings the first screen sooner.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (entryPoints, build, ...rest) => {
  // Xcode and Gradle make releases without asking of what, and a phone has no development server at hand.
  const isRelease = !build.dev && build.platform !== 'web'
  if (isRelease && (process.env.TAVLO_VARIANT || 'development') === 'development')
    throw new Error('A release needs TAVLO_VARIANT and the other settings of app.config.ts, which .env.local may hold')
  const { transform } = await getTransformOptions(entryPoints, build, ...rest)
  return { transform: { ...transform, inlineRequires: true } }
}

config.resolver.assetExts.push('wasm', 'bcmap', 'pfb')

// The application and the company that it talks to in development are served from one address.
config.server.enhanceMiddleware = (metro) => {
  const { createDevelopmentServer } = requireTypeScript('./server/developmentServer', __filename)
  const companyServer = createDevelopmentServer()
  return (request, response, next) => {
    // Photos may be on their way for longer than the five minutes after which a request is given up.
    request.socket.server.requestTimeout = 0
    companyServer(request, response, () => metro(request, response, next))
  }
}

module.exports = config
