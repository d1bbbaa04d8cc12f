/**
 * Words the quick links, and the two lines shown when there are no resources.
 */
export const toolList = {
  'tool_list.quick_links': ['Quick Links', 'Pautan Pantas'],
  'tool_list.no_resources': ['No Resources available.', 'Tiada Sumber tersedia.'],
  'tool_list.resources_list': ['Your Resources list will appear here.', 'Senarai Sumber anda akan dipaparkan di sini.'],
} as const
