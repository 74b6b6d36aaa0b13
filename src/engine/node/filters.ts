import { Color, ColorMatrixFilter, defaultFilterVert, Filter, GlProgram } from 'pixi.js';

const GLOW_REACH = 10;

/** Gathers the opacity on a spiral around each pixel and lays the colour under the picture by it. */
const GLOW_SHADER = `
precision highp float;
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform vec4 uInputClamp;
uniform vec3 uColor;

void main() {
  float near = 0.0;
  for (float i = 0.5; i < 32.0; i += 1.0) {
    vec2 offset = vec2(cos(i * 2.4), sin(i * 2.4)) * (i / 32.0) * ${GLOW_REACH}.0 * uInputSize.zw;
    near += texture(uTexture, clamp(vTextureCoord + offset, uInputClamp.xy, uInputClamp.zw)).a;
  }
  vec4 own = texture(uTexture, vTextureCoord);
  finalColor = own + vec4(uColor, 1.0) * min(1.0, near / 12.0) * (1.0 - own.a);
}`;

/** How much red, green and blue count for the brightness of a grey. */
export const BRIGHTNESS = [0.3, 0.59, 0.11] as const;

let grey: ColorMatrixFilter | undefined;
const glows = new Map<string, Filter>();

/** One filter serves every grey node. */
export function greyFilter(): Filter {
  if (!grey) {
    const brightness = [...BRIGHTNESS, 0, 0] as const;
    grey = new ColorMatrixFilter({ resolution: 'inherit' });
    grey.matrix = [...brightness, ...brightness, ...brightness, 0, 0, 0, 1, 0];
    drawOnCanvasAs(grey, 'grayscale(1)');
  }
  return grey;
}

export function glowFilter(colour: string): Filter {
  const known = glows.get(colour);
  if (known) return known;
  const filter = new Filter({
    glProgram: GlProgram.from({ name: 'glow', vertex: defaultFilterVert, fragment: GLOW_SHADER }),
    resources: { glow: { uColor: { value: new Color(colour).toRgbArray(), type: 'vec3<f32>' } } },
    resolution: 'inherit',
    padding: GLOW_REACH,
  });
  drawOnCanvasAs(filter, `drop-shadow(0 0 ${GLOW_REACH / 2}px ${colour})`);
  glows.set(colour, filter);
  return filter;
}

/** Without WebGL there are no shaders: the renderer asks for the canvas's own filter of the same effect. */
function drawOnCanvasAs(filter: Filter, effect: string): void {
  Object.assign(filter, { getCanvasFilterString: () => effect });
}
