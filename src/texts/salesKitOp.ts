/**
 * Names what can be done with a sales kit, under a prefix apart from `saleskit`.
 */
export const salesKitOp = {
  'sales_kit_op.options': ['Options', 'Pilihan'],
  'sales_kit_op.remove_fav': ['Remove from Favourites', 'Keluarkan dari Kegemaran'],
  'sales_kit_op.add_fav': ['Add to Favourites', 'Tambah ke Kegemaran'],
  'sales_kit_op.share_download': ['Share / Download', 'Kongsi / Muat Turun'],
} as const
