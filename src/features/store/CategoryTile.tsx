/*
 * Draws a category of the store as a tile and opens what its type calls for. The type decides the
 * way: another scene, a web page or a mini-app, the last two needing the category's url. The two
 * helpers beside it answer for a category without drawing it, whether it can be offered and how it
 * is named in events.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { hasMiniApps, openMiniApp } from '../../platform/miniApps'
import { open } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { notify } from '../../ui/dialogs'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'
import type { StoreCategory } from './StoreProduct'

const CategoryType = { subcategories: 1, page: 2, miniApp: 3 }

/** A company without partners has no mini-apps. */
export const isOffered = ({ type }: StoreCategory): boolean => type !== CategoryType.miniApp || hasMiniApps

/** What analytics calls a category. */
export const wordFor = ({ categoryName }: StoreCategory): string => categoryName.toLowerCase().replace(' ', '_')

interface Props {
  category: StoreCategory
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** Leads to what a category holds: its sub-categories, a web page or a partner's mini-app. */
export function CategoryTile({ category, onPress, style }: Props) {
  const { username, name } = useAppSelector((state) => state.authReducer)
  const { type, url, categoryName, image } = category

  async function openCategory() {
    // Runs before anything is opened, and also for a category that then leads nowhere.
    onPress?.()
    // Comes before the check of the url because sub-categories are opened with the category itself
    // and need none.
    if (type === CategoryType.subcategories) return open('StoreSubcategoryContainer', { item: category })
    if (!url) return
    if (type === CategoryType.page) {
      open('WebViewContainer', {
        source: url,
        headerText: categoryName,
        event: wordFor(category),
        isLoading: true,
      })
    } else if (type === CategoryType.miniApp) {
      // The username is passed as the email. A mini-app that fails to open ends in a message, not
      // in a rejected promise, which matters because the press handler discards the promise.
      await openMiniApp(url, { email: username, name }).catch(() => notify(t('common.please_retry')))
    }
  }

  return (
    <Touchable role="button" onPress={() => void openCategory()} style={[styles.tile, style]}>
      <Picture source={image} size={48} />
      <AppText numberOfLines={2} textStyle={styles.name}>
        {categoryName}
      </AppText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tile: { minHeight: 92, alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 4 },
  name: { fontSize: 12, textAlign: 'center' },
})
