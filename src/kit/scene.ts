import {
  type BufferGeometry,
  Light,
  type Material,
  Mesh,
  NeutralToneMapping,
  type Object3D,
  PCFShadowMap,
  SkinnedMesh,
  Texture,
  WebGLRenderer,
} from 'three';

/**
 * Draws in 3D, or fails where the browser can't. A light one asks less of a phone; a clear one shows
 * the page behind it.
 */
export function rendererOf({ light = false, clear = false } = {}): WebGLRenderer {
  if (typeof WebGL2RenderingContext === 'undefined') throw new Error('WebGL 2 is missing');
  const made = new WebGLRenderer({
    antialias: !light,
    alpha: clear,
    stencil: true,
    powerPreference: 'low-power',
  });
  const most = light ? 1 : matchMedia('(pointer: coarse)').matches ? 1.5 : 2;
  made.setPixelRatio(Math.min(devicePixelRatio || 1, most));
  made.shadowMap.enabled = !light;
  made.shadowMap.type = PCFShadowMap;
  made.toneMapping = NeutralToneMapping;
  made.toneMappingExposure = 1.05;
  return made;
}

/** Ends a picture at once; a browser allows only a few at a time. */
export function endRenderer(renderer: WebGLRenderer): void {
  renderer.dispose();
  renderer.forceContextLoss();
  renderer.domElement.remove();
}

/** Gives back everything that a scene keeps on the graphics card. */
export function free(scene: Object3D): void {
  const materials = new Set<Material>();
  scene.traverse((part) => {
    if (part instanceof Light) part.dispose();
    if (part instanceof SkinnedMesh) part.skeleton.dispose();
    if (!(part instanceof Mesh)) return;
    (part.geometry as BufferGeometry).dispose();
    for (const material of [part.material].flat()) materials.add(material);
  });
  for (const material of materials) {
    for (const value of Object.values(material)) if (value instanceof Texture) value.dispose();
    material.dispose();
  }
}
