/*
 * Lists the areas of the profile from a fixed table, one row for each entry in the table's order.
 * A tap logs the entry's event and then opens its scene. The only thing that varies between
 * companies is the tint of the pictures.
 */
import { ScrollView } from 'react-native'

import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { ListRow } from '../../../ui/ListRow'
import { Picture } from '../../../ui/Picture'
import { Palette } from '../../../ui/Theme'
import { useIsBranded } from '../../../ui/useIsBranded'

/**
 * `as const` keeps titles and scenes as literal types, so that `t` and `open` get exact names and
 * not just any string. A title is also the key of its row and must stay unique. A scene may belong
 * to another feature: `OutOfOfficeContainer` isn't among `profileScenes`.
 */
const entries = [
  {
    title: 'profile.my_details',
    picture: require('../../../resources/assets/mydetails.png'),
    event: 'click_my_details',
    scene: 'ProfileDetailsContainer',
  },
  {
    title: 'profile.my_ooos',
    picture: require('../../../resources/assets/briefcase.png'),
    event: 'click_my_ooo',
    scene: 'OutOfOfficeContainer',
  },
  {
    title: 'profile.my_contacts',
    picture: require('../../../resources/assets/mycontact.png'),
    event: 'click_my_contacts',
    scene: 'MyContactsContainer',
  },
  {
    title: 'profile.my_compensation',
    picture: require('../../../resources/assets/compensation.png'),
    event: 'click_my_compensations',
    scene: 'MyCompensationContainer',
  },
  {
    title: 'profile.my_family',
    picture: require('../../../resources/assets/familyandbeneficiaries.png'),
    event: 'click_my_family_and_beneficiaries',
    scene: 'FamilyBeneficiariesContainer',
  },
  {
    title: 'profile.others',
    picture: require('../../../resources/assets/others.png'),
    event: 'click_others',
    scene: 'OtherDetailsEditContainer',
  },
] as const

/** The way to all that the company keeps about the user. Companies with their own branding get plain grey pictures. */
export function ProfileMenu() {
  // Worked out once for all rows, since a hook can't be called inside the `map` callback.
  const tint = useIsBranded() ? Palette.darkGray : undefined
  return (
    <ScrollView>
      {entries.map(({ title, picture, event, scene }) => (
        <ListRow
          key={title}
          left={<Picture source={picture} tintColor={tint} size={24} />}
          title={t(title)}
          iconName="arrow-right"
          onPress={() => {
            firebaseLogEvent(event)
            open(scene)
          }}
        />
      ))}
    </ScrollView>
  )
}
