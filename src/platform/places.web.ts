/** The places service refuses pages of other sites. */
export { developmentPlaces as suggestPlaces } from './developmentPlaces'
