import { Geometry, Shader, State, type TextureSource, UniformGroup, type WebGLRenderer } from 'pixi.js';

const corners = new Geometry({
  attributes: { aPosition: { buffer: new Float32Array([0, 0, 1, 0, 1, 1, 0, 1]), format: 'float32x2' } },
  indexBuffer: new Uint32Array([0, 1, 2, 0, 2, 3]),
});

const vertex = `
in vec2 aPosition;
out vec2 vPlace;
uniform float uIsTurned;
void main() {
  gl_Position = vec4(aPosition * 2.0 - 1.0, 0.0, 1.0);
  vPlace = vec2(aPosition.x, mix(aPosition.y, 1.0 - aPosition.y, uIsTurned));
}`;

/**
 * With a reach of half a pixel, the four samples lie between pixels and together average nine of them, the
 * middle one most.
 */
const fragment = `
in vec2 vPlace;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec2 uReach;
uniform float uStrength;
void main() {
  vec4 sum = texture(uTexture, vPlace + uReach) + texture(uTexture, vPlace - uReach);
  sum += texture(uTexture, vPlace + vec2(uReach.x, -uReach.y)) + texture(uTexture, vPlace + vec2(-uReach.x, uReach.y));
  // In the small picture, the edges of pictures are slightly transparent: a line would show where two meet.
  finalColor = sum * (uStrength / (sum.a > 3.0 ? sum.a : 4.0));
}`;

/** Draws a softened texture over the whole target. */
export class BlurPass {
  private readonly state = State.for2d();
  private readonly look = new UniformGroup({
    uReach: { value: new Float32Array(2), type: 'vec2<f32>' },
    uStrength: { value: 1, type: 'f32' },
    uIsTurned: { value: 0, type: 'f32' },
  });
  private readonly shader: Shader;

  /**
   * `reach` is in pixels of the source. The screen is written from the bottom up, textures from the top down.
   */
  constructor(
    private readonly source: TextureSource,
    private readonly reach: number,
    private readonly isOnScreen: boolean,
  ) {
    this.look.uniforms.uIsTurned = Number(isOnScreen);
    const resources = { uTexture: source, uSampler: source.style, look: this.look };
    this.shader = Shader.from({ gl: { vertex, fragment, name: 'blur' }, resources });
  }

  /** `strength` is the opacity of what it draws, from 0 to 1. */
  draw({ encoder }: WebGLRenderer, strength: number): void {
    const { source, reach, isOnScreen, look, shader, state } = this;
    const { uReach } = look.uniforms;
    uReach[0] = reach / source.pixelWidth;
    uReach[1] = reach / source.pixelHeight;
    look.uniforms.uStrength = strength;
    look.update();
    // What is drawn on the screen is opaque at full strength, and faster without blending.
    state.blend = strength < 1 || !isOnScreen;
    encoder.draw({ geometry: corners, shader, state, topology: 'triangle-list' });
  }
}
