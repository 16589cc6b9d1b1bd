import {
  type BatcherOptions,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
} from 'pixi.js';

const grayBit = {
  name: 'gray-bit',
  fragment: {
    end: 'finalColor.rgb = vec3(dot(finalColor.rgb, vec3(0.299, 0.587, 0.114)));',
  },
};

const shaders = new Map<number, Shader>();

function grayShader(maxTextures: number): Shader {
  let shader = shaders.get(maxTextures);
  if (!shader) {
    const bits = [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, grayBit];
    shader = new Shader({
      glProgram: compileHighShaderGlProgram({ name: 'gray-batch', bits }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
    });
    shaders.set(maxTextures, shader);
  }
  return shader;
}

/** Draws like the usual batch, without colours. */
class GrayBatcher extends DefaultBatcher {
  constructor(options: BatcherOptions) {
    super(options);
    Object.assign(this, { name: 'gray', shader: grayShader(options.maxTextures) });
  }
}

export const grayBatcher = { type: ExtensionType.Batcher, name: 'gray', ref: GrayBatcher };
