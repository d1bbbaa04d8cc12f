/*
 * Draws the store's landing page, and sends the user out of the store where the location check
 * hasn't passed. Two separate loads feed it: the categories fill the banners and the row of tiles,
 * and the products fetched without a sub-category fill the grid below. The layout stays busy until
 * the categories have come or failed for the first time; after that each load shows its own
 * failure with its own retry. Beside this, the navigation stack and the location check together
 * decide when an effect shows a notice and closes the store's scenes.
 */
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'
import { type ImageRequireSource, ScrollView, StyleSheet, View } from 'react-native'

import { servicesActionExecute } from '../../actions/services'
import { list } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { closeScenes, onStackChange, open, type SceneKey, stack } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { Carousel } from '../../ui/Carousel'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { HorizontalScrollView } from '../../ui/HorizontalScrollView'
import { Icons } from '../../ui/Icons'
import { LoadFailure } from '../../ui/LoadFailure'
import { Picture } from '../../ui/Picture'
import { RefreshControl } from '../../ui/RefreshControl'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SectionHeader } from '../../ui/SectionHeader'
import { Spinner } from '../../ui/Spinner'
import { Touchable } from '../../ui/Touchable'
import { tellMalaysiaOnly, useMalaysiaCheck } from '../../ui/useMalaysiaCheck'
import { CategoryTile, isOffered, wordFor } from './CategoryTile'
import { fetchProducts } from './fetchProducts'
import { usePurchaseNews } from './purchase/usePurchaseNews'
import { storeScenes } from './scenes'
import { storeCategory, type StoreProduct } from './StoreProduct'

/** Milliseconds for which a banner shows. */
const BANNER_TIME = 4500
/**
 * Either scene counts wherever it lies on the stack, so a purchase is still under way while the
 * payment's web page is open above it.
 */
const PURCHASE: SceneKey[] = ['StorePaymentContainer', 'StoreSuccessContainer']

/** Whether the user is looking around in the store: nothing is being bought, and no message has led elsewhere. */
function isLookingAround(): boolean {
  // Read afresh on each call, because `leave` asks again after its notice, when the stack may be
  // another one.
  const scenes = stack()
  // Both conditions are needed: with the home page, a product and the payment on the stack, the
  // second one gives false whatever is on top. On an empty stack `at(-1)` is undefined, which
  // `String` turns into a plain key to look up.
  return String(scenes.at(-1)) in storeScenes && !scenes.some((scene) => PURCHASE.includes(scene))
}

/** Where the store begins. */
export default function StoreHomeContainer() {
  const { call } = useCall()
  const categories = useLoad(() => call(servicesActionExecute, 'get_categories').then(as(list(storeCategory))))
  const featured = useLoad(() => fetchProducts(call))
  // Only the products follow such changes, for instance after an order that needed no payment
  // page. The categories are asked for again by pulling down or by their retry.
  useRecordChanges(featured.reload)
  // Until there is data, and after a failure without any, an empty list lets the rest of the page
  // be drawn as usual.
  const shelves = (categories.data ?? []).filter(isOffered)
  const products = featured.data ?? []
  // It takes the flag as well as a picture: a featured category without a banner still has its
  // tile, but no empty page in the carousel.
  const banners = shelves.filter(({ is_featured, featured_banner }) => is_featured && featured_banner)
  // A failure ends the loading too, or else the page would never open and its retry could not be
  // reached.
  const isLoading = !categories.data && !categories.failure
  // It opens in one piece, and stays open while the categories are asked for once more.
  const [isOpen, setIsOpen] = useState(false)
  // React allows a component to set its own state while rendering, and renders it again before its
  // children. Without the test of `isOpen` this would go on without end.
  if (!isOpen && !isLoading) setIsOpen(true)

  const malaysiaCheck = useMalaysiaCheck()
  // The snapshot is a boolean, so moves within the store that don't change the answer cause no
  // render here. During a purchase this is false however the check stands; once the purchase
  // scenes are gone it turns true, unless the check has passed by then.
  const mayLeave = useSyncExternalStore(onStackChange, isLookingAround) && malaysiaCheck !== 'passed'
  // As an effect event it sees the latest `malaysiaCheck` without being a dependency of the effect
  // below. It may be called only from effects.
  const leave = useEffectEvent(async () => {
    // Closing waits for the notice. Only 'abroad' has a message of its own; any other value that
    // gets here is answered with the request for location access.
    await (malaysiaCheck === 'abroad' ? tellMalaysiaOnly() : notify(t('common.oops'), 'Please enable location access'))
    // What was bought may have come in beneath the notice.
    if (isLookingAround()) closeScenes((key) => key in storeScenes)
  })
  // It runs when `mayLeave` turns true, not for each new result of the check, so going from one
  // failing value to another brings no second notice. After a purchase has interrupted it, the
  // notice can come again.
  useEffect(() => {
    if (mayLeave) void leave()
  }, [mayLeave])

  const askForNews = usePurchaseNews()

  // Nothing is awaited, and the control's `refreshing` is fixed at false: progress shows in the
  // page itself, not in the pull-down ring.
  function refresh() {
    askForNews()
    categories.reload()
    featured.reload()
  }

  return (
    <ScreenLayout
      headerText={t('store.title')}
      busy={!isOpen}
      firebase={{
        sceneName: 'services_category_screen',
        className: 'ServicesCategoryScreen',
        logEvent: 'view_services_category',
      }}
    >
      {isOpen ? (
        <ScrollView
          refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
          contentContainerStyle={styles.page}
        >
          {banners.length > 0 ? (
            <Carousel interval={BANNER_TIME}>
              {banners.map(({ id, categoryName, featured_banner }) => (
                <Picture
                  key={id}
                  source={featured_banner}
                  label={categoryName}
                  resizeMode="cover"
                  style={styles.banner}
                />
              ))}
            </Carousel>
          ) : null}
          <SectionHeader
            title={t('store.category')}
            more={
              shelves.length > 0 && {
                text: t('store.see_all'),
                onPress() {
                  firebaseLogEvent('click_see_all_products_services')
                  // The list goes along as filtered here, so the next scene gets offered
                  // categories only. The link exists only while there is at least one.
                  open('StoreShopByProductsContainer', { products: shelves })
                },
              }
            }
          />
          {categories.failure ? <LoadFailure message={categories.failure} onRetry={categories.reload} /> : null}
          {isLoading ? <Spinner style={styles.waiting} /> : null}
          <HorizontalScrollView contentContainerStyle={styles.categories}>
            {shelves.map((category) => (
              <CategoryTile
                key={category.id}
                category={category}
                onPress={() => firebaseLogEvent(`click_${wordFor(category)}_services`)}
                style={styles.category}
              />
            ))}
          </HorizontalScrollView>
          <SectionHeader title={t('store.my_transactions')} />
          <View style={styles.pair}>
            <TransactionsTile
              title={t('store.my_vouchers')}
              text={t('store.view_vouchers')}
              image={require('../../resources/assets/store-voucher.png')}
              onPress={() => {
                firebaseLogEvent('click_my_vouchers_services')
                // The same number that `tabOf` gives for products that bring a code.
                open('StoreTransactionContainer', { screen: 0 })
              }}
            />
            <TransactionsTile
              title={t('store.my_history')}
              text={t('store.view_history')}
              image={require('../../resources/assets/store-history.png')}
              onPress={() => {
                firebaseLogEvent('click_my_history_services')
                // The tab that `tabOf` gives for credit, which is marked by `isEtu`.
                open('StoreTransactionContainer', { screen: 1 })
              }}
            />
          </View>
          {featured.failure || products.length > 0 ? <SectionHeader title={t('store.popular')} /> : null}
          {featured.failure ? <LoadFailure message={featured.failure} onRetry={featured.reload} /> : null}
          <View style={styles.products}>
            {products.map((product) => (
              <FeaturedProduct key={product.id} product={product} />
            ))}
            {/* A last odd one is as wide as the others. */}
            {products.length % 2 === 1 ? <View style={styles.half} /> : null}
          </View>
        </ScrollView>
      ) : null}
    </ScreenLayout>
  )
}

interface TransactionsTileProps {
  title: string
  text: string
  image: ImageRequireSource
  onPress: () => void
}

const TransactionsTile = ({ title, text, image, onPress }: TransactionsTileProps) => (
  <Touchable role="button" onPress={onPress} style={styles.transactions}>
    <View style={styles.texts}>
      <AppText textStyle={styles.name}>{title}</AppText>
      <View style={styles.linkLine}>
        <AppText textStyle={styles.small}>{text}</AppText>
        <Icons name="arrow-right" size={10} color={colors.velmoraTagFontGrey} />
      </View>
    </View>
    <Picture source={image} size={32} />
  </Touchable>
)

const FeaturedProduct = ({ product }: { product: StoreProduct }) => (
  <Touchable
    role="button"
    onPress={() => {
      firebaseLogEvent('click_featured_product', { product_name: product.title })
      // The whole product goes along, so the detail page has something to draw before its own load
      // is done.
      open('StoreProductDetailContainer', { item: product })
    }}
    style={[styles.half, styles.product]}
  >
    <Picture source={product.image} style={styles.productPicture} />
    <View style={styles.productName}>
      <AppText numberOfLines={2} textStyle={styles.name}>
        {product.title}
      </AppText>
    </View>
  </Touchable>
)

/**
 * Two transaction tiles stand side by side from a width of 292: twice the basis of 120, the gap of
 * 12 and 40 of padding. Below that they wrap. In the grid a basis of 40% lets two products share a
 * row while a third would make 120%; growing then fills the row, which is why a single last
 * product needs an empty `half` beside it.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 16 },
  banner: { aspectRatio: 2.5, borderRadius: 10 },
  // As high as the categories.
  waiting: { height: 104 },
  categories: { paddingHorizontal: 12, paddingBottom: 12 },
  category: { width: 100 },
  pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 20, paddingBottom: 12 },
  transactions: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 120,
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBorderGrey,
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  name: { fontSize: 13, fontWeight: '600' },
  linkLine: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  small: { flexShrink: 1, fontSize: 11, color: colors.velmoraTagFontGrey },
  products: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 20 },
  half: { flexGrow: 1, flexBasis: '40%' },
  product: {
    minHeight: 140,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBorderGrey,
  },
  productPicture: { height: 92, marginTop: 8 },
  productName: { padding: 10 },
})
