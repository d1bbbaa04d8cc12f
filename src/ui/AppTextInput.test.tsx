import { render, screen } from '@testing-library/react-native'

import { AppTextInput } from './AppTextInput'

// A phone says the placeholder of an empty field after its name, and nothing of it once the field is filled.
it.each([
  ['', 'Search', undefined, undefined],
  ['Ipoh', 'Search', undefined, 'Search'],
  ['', 'Enter Name', 'Name', 'Name'],
])('has a name that is said once: "%s" in "%s"', (value, placeholder, label, name) => {
  render(<AppTextInput value={value} placeholder={placeholder} aria-label={label} />)
  expect(screen.getByPlaceholderText(placeholder).props['aria-label']).toBe(name)
})
