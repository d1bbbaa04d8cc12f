import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins'

const IMPORTS = 'import android.os.Bundle\n'
const START = '    super.onCreate(null)\n'

const TAPS = `    // A message opens once: not again when Android restores the activity, nor from the list of recent applications.
    val isRepeated = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isRepeated) intent.removeExtra(NotificationsService.GOOGLE_MESSAGE_ID_KEY)
    // What is tapped while the application loads comes here, and to nobody else.
    addOnNewIntentListener { ExpoNotificationLifecycleListener().onNewIntent(it) }
`

/**
 * Android ends an application in the background and starts it anew when a message is tapped. The message comes before the
 * code is loaded, when the generated project still lets it fall, while the one that started it before counts again.
 */
const withTappedMessages: ConfigPlugin = (config) =>
  withMainActivity(config, (project) => {
    const { contents } = project.modResults
    if (!contents.includes(IMPORTS) || !contents.includes(START))
      throw new Error('The generated project starts its activity in another way')
    project.modResults.contents = contents
      .replace(
        IMPORTS,
        `import android.content.Intent\n${IMPORTS}import expo.modules.notifications.service.NotificationsService\nimport expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener\n`,
      )
      .replace(START, TAPS + START)
    return project
  })

export default withTappedMessages
