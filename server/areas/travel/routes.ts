import type { Routes } from '../../routes'

export const travel: Routes = {}
