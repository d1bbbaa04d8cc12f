/**
 * Words the mileage rates that change by tier, under the prefix `tiered_mileage`.
 */
export const tieredMileage = {
  'tiered_mileage.mileage_rate': ['Mileage Rate', 'Kadar Perbatuan'],
  'tiered_mileage.tiered_label': ['Tiered Mileage', 'Perbatuan Berperingkat'],
  'tiered_mileage.current_rate': ['Current rate', 'Kadar semasa'],
} as const
