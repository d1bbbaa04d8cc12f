import type { Routes } from '../../routes'

export const workflow: Routes = {}
