/*
 * Shows the profile tab as a list of links. The entries table holds what differs between the rows,
 * and the component maps each entry to a ListRow that logs its event and opens its scene. A new
 * link therefore needs only a new entry.
 */
import { Image, ScrollView, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { HeaderBar } from '../../ui/HeaderBar'
import { Icons } from '../../ui/Icons'
import { ListRow } from '../../ui/ListRow'
import { useScreenView } from '../../ui/useScreenView'

/**
 * React Native's require gives a number for a bundled image, hence the type of source. The alt
 * text is empty because the title of the row already says what it leads to.
 */
const picture = (source: number) => (
  <Image source={source} resizeMode="contain" style={{ width: 24, height: 24 }} alt="" />
)

/**
 * The rows appear in this order, and title is also the React key, so it must be unique. With "as
 * const" the titles, events and scenes keep their literal types, which lets the compiler check
 * them against t and open.
 */
const entries = [
  {
    title: 'profile.my_details',
    left: picture(require('../../resources/assets/mydetails.png')),
    event: 'click_my_details',
    scene: 'ProfileDetailsContainer',
  },
  {
    title: 'profile.my_ooos',
    left: <Icons name="out-of-office" size={24} color={colors.velmoraOrange} />,
    event: 'click_my_ooo',
    scene: 'OutOfOfficeContainer',
  },
  {
    title: 'profile.my_contacts',
    left: picture(require('../../resources/assets/mycontact.png')),
    event: 'click_my_contacts',
    scene: 'MyContactsContainer',
  },
  {
    title: 'profile.my_compensation',
    left: picture(require('../../resources/assets/compensation.png')),
    event: 'click_my_compensations',
    scene: 'MyCompensationContainer',
  },
  {
    title: 'profile.my_family',
    left: picture(require('../../resources/assets/familyandbeneficiaries.png')),
    event: 'click_my_family_and_beneficiaries',
    scene: 'FamilyBeneficiariesContainer',
  },
  {
    title: 'profile.others',
    left: picture(require('../../resources/assets/others.png')),
    event: 'click_others',
    scene: 'OtherDetailsEditContainer',
  },
] as const

/** The tab that leads to all that the company keeps about the user. */
export default function ProfileContainer() {
  useScreenView({ sceneName: 'my_profile_screen', className: 'MyProfileScreen', logEvent: 'view_my_profile' })

  return (
    <View style={{ flex: 1 }}>
      <HeaderBar headerText={t('profile.my_profile')} />
      <ScrollView>
        {entries.map(({ title, left, event, scene }) => (
          <ListRow
            key={title}
            left={left}
            title={t(title)}
            iconName="arrow-right"
            onPress={() => {
              // The tap is logged before the scene opens.
              firebaseLogEvent(event)
              open(scene)
            }}
          />
        ))}
      </ScrollView>
    </View>
  )
}
