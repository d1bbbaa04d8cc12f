import { createContext, useContext, useEffect } from 'react'

/** Takes the name of the scene that a component belongs to. Only a browser has a use for it. */
export const SceneTitleContext = createContext<(title?: string) => void>(() => {})

/** Names the scene, for the page's title and for those who can't see it. */
export function useSceneTitle(title?: string): void {
  const tell = useContext(SceneTitleContext)
  useEffect(() => tell(title), [tell, title])
}
