/**
 * Has a table apart from `on_behalf`, whose name begins alike.
 */
export const onBehalfOf = {
  'on_behalf_of.view_all_team_request': ['View All Team Request', 'Lihat Semua Permintaan Kumpulan'],
} as const
