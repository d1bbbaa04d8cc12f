/*
 * Lists the types of trip and opens a form for the one that is pressed. The request context and
 * any loaded settings are passed on unchanged, with the type added. No entered values go along, so
 * the form starts from its own initial ones.
 */
import { ScrollView } from 'react-native'

import { open } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { t } from '../../../texts/translator'
import { ListRow } from '../../../ui/ListRow'
import { Picture } from '../../../ui/Picture'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import type { TravelFormProps, TravelFormScene } from './TravelFormProps'

/**
 * The rows show in this order. `as const` keeps each type a literal, so the compiler can check it
 * as a `travel_type` and within the text key. Each `require` needs a literal path for the bundler
 * to find the picture.
 */
const choices = [
  { type: 'one_way', picture: require('../../../resources/assets/newImg/one-way.png') },
  { type: 'return', picture: require('../../../resources/assets/newImg/return.png') },
  { type: 'multi_city', picture: require('../../../resources/assets/newImg/multi-city.png') },
] as const

interface Props extends Pick<TravelFormProps, 'travel_request_type' | 'settings'> {
  /**
   * The scene to open, which lets an earlier menu reuse this list with its own form.
   */
  form?: TravelFormScene
}

/** Where a request for a trip begins: with its type. */
export default function TravelTypeList({ form = 'TravelForm', ...props }: Props) {
  const manager = props.travel_request_type.manager_details
  // Keeps the events of requests made for someone else apart from the user's own.
  const onBehalf = manager ? '_on_behalf' : ''
  return (
    <ScreenLayout
      headerText={t('travel.select_travel_type')}
      firebase={{
        sceneName: `select_travel_type_screen${onBehalf}`,
        className: 'SelectTravelTypeScreen',
        logEvent: `view_select_travel_type_screen${onBehalf}`,
      }}
    >
      <OnBehalfBanner manager={manager} />
      <ScrollView>
        {choices.map(({ type, picture }) => (
          <ListRow
            key={type}
            left={<Picture source={picture} size={32} />}
            title={t(`travel.travel_type.${type}`)}
            iconName="arrow-right"
            onPress={() => open(form, { ...props, travel_type: type })}
          />
        ))}
      </ScrollView>
    </ScreenLayout>
  )
}
