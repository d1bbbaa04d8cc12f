const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const { require: requireTypeScript } = require('tsx/cjs/api')

const config = getDefaultConfig(__dirname)

// The settings are written into the code, so code that was made with others can't serve again.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp)

// A module runs when it is first used, which brings the first screen sooner.
const { getTransformOptions } = config.transformer
config.transformer.getTransformOptions = async (...build) => {
  const { transform } = await getTransformOptions(...build)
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
