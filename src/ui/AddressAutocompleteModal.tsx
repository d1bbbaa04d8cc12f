import { useEffect, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { type Place, suggestPlaces } from '../platform/places'
import { t } from '../texts/translator'
import { AppText } from './AppText'
import { colors } from './colors'
import { SceneModal } from './SceneModal'
import { SearchBar } from './SearchBar'
import { Touchable } from './Touchable'

const SHORTEST = 2
/** Milliseconds after the last keystroke. */
const PAUSE = 200

interface Props {
  visible: boolean
  /** What the place is for, for those who can't see the field below. */
  title: string
  /** What the search opens with, so that "Done" keeps it. */
  address: string
  /** Given the chosen place with what finds its position, or with "Done" the text as it was typed. */
  onSelectAddress: (description: string, findCoordinates?: Place['findCoordinates']) => void
}

/** A search for a place, over the whole screen. The screen closes it when it is given an address. */
export function AddressAutocompleteModal({ visible, title, address, onSelectAddress }: Props) {
  /** What was typed comes back with the search, after a message had covered it. */
  const [typed, setTyped] = useState<string>()

  const select: Props['onSelectAddress'] = (...place) => {
    setTyped(undefined)
    onSelectAddress(...place)
  }

  return (
    <SceneModal animationType="slide" aria-label={title} visible={visible}>
      <PlaceSearch address={typed ?? address} onType={setTyped} onSelectAddress={select} />
    </SceneModal>
  )
}

interface SearchProps {
  address: string
  onType: (address: string) => void
  onSelectAddress: Props['onSelectAddress']
}

function PlaceSearch({ address, onType, onSelectAddress }: SearchProps) {
  const { top, bottom } = useSafeAreaInsets()
  const [places, setPlaces] = useState<Place[]>([])

  useEffect(() => {
    let isOvertaken = false
    const timer = setTimeout(async () => {
      const found = address.length < SHORTEST ? [] : await suggestPlaces(address)
      if (!isOvertaken) setPlaces(found)
    }, PAUSE)
    return () => {
      isOvertaken = true
      clearTimeout(timer)
    }
  }, [address])

  return (
    <View style={styles.screen}>
      <View style={[styles.band, { paddingTop: top }]}>
        <View style={styles.search}>
          <SearchBar autoFocus value={address} onChangeText={onType} />
        </View>
        <Touchable role="button" onPress={() => onSelectAddress(address)} style={styles.done}>
          <AppText textStyle={styles.doneText}>{t('common.done')}</AppText>
        </Touchable>
      </View>
      <FlatList
        data={places}
        keyExtractor={({ description }) => description}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item: { description, findCoordinates } }) => (
          <Touchable role="button" style={styles.place} onPress={() => onSelectAddress(description, findCoordinates)}>
            <AppText textStyle={styles.description}>{description}</AppText>
          </Touchable>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.velmoraWhite },
  band: { flexDirection: 'row', alignItems: 'center', backgroundColor: colors.velmoraOrange },
  search: { flex: 1, minWidth: 0 },
  done: { minHeight: 44, justifyContent: 'center', paddingRight: 20 },
  doneText: { fontSize: 18, fontWeight: '600', color: colors.velmoraWhite },
  place: {
    minHeight: 52,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  description: { fontSize: 14 },
})
