import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins'

/** Android tells an application only of those others that its manifest names; without this no mail application shows. */
const withMailQuery: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const [queries] = project.modResults.manifest.queries
    queries?.intent?.push({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': 'mailto' } }],
    })
    return project
  })

export default withMailQuery
