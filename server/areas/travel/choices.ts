/** What the form of a trip offers to choose from. The numbers are texts, as the application expects them. */
const numbered = (names: string[]) => names.map((display_name, index) => ({ id: String(index + 1), display_name }))

export const regions = numbered(['Peninsular Malaysia', 'Sabah and Sarawak', 'Southeast Asia', 'Rest of the world'])

export const purposes = numbered(['Client visit', 'Training', 'Trade fair', 'Factory visit', 'Meeting'])

export const transports = numbered(['Flight', 'Train', 'Company car', 'Own car', 'Bus', 'Ferry'])

export const trainingCodes = [
  { id: '1', name: 'HACCP-01 Food safety' },
  { id: '2', name: 'LEAD-04 Leading a team' },
  { id: '3', name: 'SALE-02 Negotiation' },
]

/** Stands for a trip that is no training. */
export const NO_TRAINING = { id: '-', name: 'N/A' }

export const hotels = [
  'Hotel Seri Bayu',
  'Wisma Pantai',
  'Kinabalu Garden Hotel',
  'Orchid Suites Singapore',
  'Rumah Rehat Kuching',
]
