import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'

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
import { Heading } from '../../ui/Heading'
import { Icons } from '../../ui/Icons'
import { LoadFailure } from '../../ui/LoadFailure'
import { RefreshControl } from '../../ui/RefreshControl'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { tellMalaysiaOnly, usePlace } from '../../ui/usePlace'
import { CategoryTile, isOffered, wordFor } from './CategoryTile'
import { fetchProducts } from './fetchProducts'
import { storeScenes } from './scenes'
import { storeCategory, type StoreProduct } from './StoreProduct'
import { usePurchaseNews } from './usePurchaseNews'

/** Milliseconds for which a banner shows. */
const BANNER_TIME = 4500
const PURCHASE: SceneKey[] = ['StorePaymentContainer', 'StoreSuccessContainer']

/** Whether the user is looking around in the store: nothing is being bought, and no message has led elsewhere. */
function isLookingAround(): boolean {
  const scenes = stack()
  return String(scenes.at(-1)) in storeScenes && !scenes.some((scene) => PURCHASE.includes(scene))
}

/** Where the store begins. */
export default function StoreHomeContainer() {
  const { call } = useCall()
  const categories = useLoad(() => call(servicesActionExecute, 'get_categories').then(as(list(storeCategory))))
  const featured = useLoad(() => fetchProducts(call))
  useRecordChanges(featured.reload)
  const shelves = (categories.data ?? []).filter(isOffered)
  const products = featured.data ?? []
  const banners = shelves.filter(({ is_featured, featured_banner }) => is_featured && featured_banner)
  const isLoading = !categories.data && !categories.failure

  const place = usePlace()
  const mayLeave = useSyncExternalStore(onStackChange, isLookingAround) && place !== 'home'
  const leave = useEffectEvent(async () => {
    await (place === 'abroad' ? tellMalaysiaOnly() : notify(t('common.oops'), 'Please enable location access'))
    // What was bought may have come in beneath the notice.
    if (isLookingAround()) closeScenes((key) => key in storeScenes)
  })
  useEffect(() => {
    if (mayLeave) void leave()
  }, [mayLeave])

  const askForNews = usePurchaseNews()

  function refresh() {
    askForNews()
    categories.reload()
    featured.reload()
  }

  return (
    <ScreenLayout
      headerText={t('store.title')}
      busy={isLoading}
      firebase={{
        sceneName: 'services_category_screen',
        className: 'ServicesCategoryScreen',
        logEvent: 'view_services_category',
      }}
    >
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        contentContainerStyle={styles.page}
      >
        {banners.length > 0 ? (
          <Carousel interval={BANNER_TIME}>
            {banners.map(({ id, categoryName, featured_banner }) => (
              <Image key={id} source={{ uri: featured_banner }} alt={categoryName} style={styles.banner} />
            ))}
          </Carousel>
        ) : null}
        <Section title={t('store.category')}>
          {shelves.length > 0 ? (
            <Touchable
              role="button"
              aria-label={`${t('store.see_all')}, ${t('store.category')}`}
              onPress={() => {
                firebaseLogEvent('click_see_all_products_services')
                open('StoreShopByProductsContainer', { products: shelves })
              }}
              style={styles.seeAll}
            >
              <AppText textStyle={styles.link}>{t('store.see_all')}</AppText>
            </Touchable>
          ) : null}
        </Section>
        {categories.failure ? <LoadFailure message={categories.failure} onRetry={categories.reload} /> : null}
        <ScrollView
          horizontal
          tabIndex={-1}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.categories}
        >
          {shelves.map((category) => (
            <CategoryTile
              key={category.id}
              category={category}
              onPress={() => firebaseLogEvent(`click_${wordFor(category)}_services`)}
              style={styles.category}
            />
          ))}
        </ScrollView>
        <Section title={t('store.my_transactions')} />
        <View style={styles.pair}>
          <TransactionsTile
            title={t('store.my_vouchers')}
            text={t('store.view_vouchers')}
            image={require('../../resources/assets/store-voucher.png')}
            onPress={() => {
              firebaseLogEvent('click_my_vouchers_services')
              open('StoreTransactionContainer', { screen: 0 })
            }}
          />
          <TransactionsTile
            title={t('store.my_history')}
            text={t('store.view_history')}
            image={require('../../resources/assets/store-history.png')}
            onPress={() => {
              firebaseLogEvent('click_my_history_services')
              open('StoreTransactionContainer', { screen: 1 })
            }}
          />
        </View>
        {featured.failure || products.length > 0 ? <Section title={t('store.popular')} /> : null}
        {featured.failure ? <LoadFailure message={featured.failure} onRetry={featured.reload} /> : null}
        <View style={styles.products}>
          {products.map((product) => (
            <FeaturedProduct key={product.id} product={product} />
          ))}
        </View>
      </ScrollView>
    </ScreenLayout>
  )
}

const Section = ({ title, children }: { title: string; children?: React.ReactNode }) => (
  <View style={styles.section}>
    <Heading textStyle={styles.heading}>{title}</Heading>
    {children}
  </View>
)

interface TransactionsTileProps {
  title: string
  text: string
  image: ImageSourcePropType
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
    <Image source={image} style={styles.icon} alt="" />
  </Touchable>
)

const FeaturedProduct = ({ product }: { product: StoreProduct }) => (
  <Touchable
    role="button"
    onPress={() => {
      firebaseLogEvent('click_featured_product', { product_name: product.title })
      open('StoreProductDetailContainer', { item: product })
    }}
    style={styles.product}
  >
    <Image source={{ uri: product.image }} resizeMode="contain" style={styles.productPicture} alt="" />
    <View style={styles.productName}>
      <AppText numberOfLines={2} textStyle={styles.name}>
        {product.title}
      </AppText>
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  page: { paddingVertical: 16 },
  banner: { width: '94%', alignSelf: 'center', aspectRatio: 2.5, borderRadius: 10 },
  section: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  heading: { flex: 1, fontSize: 15, fontWeight: '700' },
  seeAll: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  link: { fontSize: 13, fontWeight: '600', color: colors.velmoraLinkBlue },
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
  icon: { width: 32, height: 32 },
  products: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: 20 },
  product: {
    width: '48%',
    minHeight: 140,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.velmoraBorderGrey,
  },
  productPicture: { height: 92, marginTop: 8 },
  productName: { padding: 10 },
})
