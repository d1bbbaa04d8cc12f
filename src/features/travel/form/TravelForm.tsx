/*
 * Makes sure that the settings are there before the request form is mounted. If the caller passes
 * them the form shows at once; otherwise `FormToLoad` fetches them, showing placeholders or a
 * failure with a retry in the meantime.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { t } from '../../../texts/translator'
import { LoadFailure } from '../../../ui/LoadFailure'
import { Placeholder } from '../../../ui/Placeholder'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { fetchTravelSettings } from '../TravelSettings'
import type { TravelFormProps } from './TravelFormProps'
import { TravelRequestForm } from './TravelRequestForm'

/** The form that asks for a trip. It opens once it is known what the company offers. */
export default function TravelForm({ settings, ...props }: TravelFormProps) {
  return settings ? <TravelRequestForm {...props} settings={settings} /> : <FormToLoad {...props} />
}

/**
 * A component of its own, so that its hooks run only where something has to be loaded.
 */
function FormToLoad(props: Omit<TravelFormProps, 'settings'>) {
  const { call } = useCall()
  const { data, failure, reload } = useLoad(() => fetchTravelSettings(call))
  // The form builds its initial values from the settings, so it must not mount before they arrive.
  if (data) return <TravelRequestForm {...props} settings={data} />
  // The widths double as keys and so have to differ.
  return (
    <ScreenLayout headerText={t(`travel.travel_type.${props.travel_type}`)}>
      <ScrollView contentContainerStyle={styles.coming}>
        {failure ? (
          <LoadFailure message={failure} onRetry={reload} />
        ) : (
          [100, 70, 140, 90].map((width) => <Placeholder key={width} width={width} />)
        )}
      </ScrollView>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ coming: { padding: 32, gap: 50 } })
