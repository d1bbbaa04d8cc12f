/** What a field takes. The last kind is given on paper, and unknown to the application. */
export const FieldType = { text: 1, time: 2, date: 3, choice: 4, period: 5, signature: 6 } as const

export interface TemplateField {
  id: string
  label: string
  type: (typeof FieldType)[keyof typeof FieldType]
  isMandatory: boolean
  /** Of a choice. */
  options: string[]
}

/** A form that the company has made up. */
export interface Template {
  id: number
  name: string
  fields: TemplateField[]
}

/** A label that ends in "*" is that of a mandatory field. */
type Row = [label: string, type: keyof typeof FieldType, ...options: string[]]

const REASON: Row = ['Reason*', 'text']

/** The application's inbox speaks of a request for the first one. */
const FORMS: Record<string, Row[]> = {
  'Laptop Request': [
    REASON,
    ['Category*', 'choice', 'New joiner', 'Replacement', 'Loan'],
    ['Needed From*', 'date'],
    ['Software', 'text'],
  ],
  'Training Room Booking': [
    REASON,
    ['Category*', 'choice', 'Training', 'Meeting', 'Interview', 'Town hall'],
    ['Date of Set-Up', 'date'],
    ['Tea Break', 'time'],
    ['Period*', 'period'],
  ],
  'Visitor Pass': [
    ["Visitor's Name*", 'text'],
    ['Company', 'text'],
    ['Date of Visit*', 'date'],
    ['Arrival*', 'time'],
    ['Entrance*', 'choice', 'Main lobby', 'Plant gate', 'Warehouse gate'],
  ],
  'After-Hours Access': [
    ['Area*', 'choice', 'Office', 'Production floor', 'Cold room', 'Warehouse'],
    ['Period*', 'period'],
    REASON,
  ],
  'Company Vehicle': [
    ['Destination*', 'text'],
    ['Period*', 'period'],
    ['Driver', 'choice', 'I drive myself', 'Company driver'],
  ],
  'Change of Working Hours': [['From*', 'date'], ['Start of Work*', 'time'], ['End of Work*', 'time'], REASON],
  'Employment Letter': [
    ['Purpose*', 'choice', 'Bank loan', 'Visa', 'Tenancy', 'Other'],
    ['Addressed To', 'text'],
  ],
  'Business Cards': [
    ['Name on the Card*', 'text'],
    ['Language*', 'choice', 'English', 'Bahasa Malaysia', '中文'],
  ],
  'Asset Disposal': [['Asset Number*', 'text'], REASON, ['Signature of the Asset Owner*', 'signature']],
  'Parking Permit': [
    ['Registration Number*', 'text'],
    ['Valid From*', 'date'],
  ],
  'Flu Vaccination': [],
}

const readField = ([label, type, ...options]: Row): TemplateField => ({
  id: label.toLowerCase().replace(/\W+/g, ' ').trim().replaceAll(' ', '_'),
  label: label.replace('*', ''),
  type: FieldType[type],
  isMandatory: label.endsWith('*'),
  options,
})

export const TEMPLATES: Template[] = Object.entries(FORMS).map(([name, rows], index) => ({
  id: index + 1,
  name,
  fields: rows.map(readField),
}))
