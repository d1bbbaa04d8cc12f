/*
 * Ties the keys of modules to the images bundled for them, so that a caller can turn a key into
 * something React Native can draw. The literal comes first, and the exported map takes its key
 * type from it: an entry added there widens the map by itself, while a lookup under a key it lacks
 * does not compile.
 */
import type { ImageRequireSource } from 'react-native'

/**
 * Left without a type of its own, since `keyof typeof pictures` needs the exact keys. Each path is
 * a plain string because Metro resolves `require` while it bundles.
 */
const pictures = {
  leaves: require('./assets/newImg/leave.png'),
  expenses: require('./assets/newImg/expense.png'),
  travels: require('./assets/newImg/travel.png'),
  orientation: require('./assets/newImg/onboarding.png'),
  case_management: require('./assets/newImg/case.png'),
  document_manager: require('./assets/newImg/document.png'),
  tools: require('./assets/newImg/resources.png'),
  saleskit: require('./assets/newImg/sales-kit.png'),
  service: require('./assets/newImg/store.png'),
  timetracker: require('./assets/newImg/time-track.png'),
  address_book: require('./assets/address-book.png'),
  insurance: require('./assets/insurance.png'),
  status_checkin: require('./assets/status-check-in.png'),
  checklist: require('./assets/checklist.png'),
  calendar: require('./assets/team-calendar.png'),
  rostering: require('./assets/rostering.png'),
  spaces: require('./assets/newImg/spaces.png'),
  flexi_benefits: require('./assets/newImg/flexi-benefits.png'),
  ewa: require('./assets/newImg/earned-wage-access.png'),
  workflow: require('./assets/newImg/workflows.png'),
}

/** The picture of each module, by the key under which the server lists it. */
export const modulePictures: Record<keyof typeof pictures, ImageRequireSource> = pictures
