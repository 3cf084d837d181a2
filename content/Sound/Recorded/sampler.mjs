// Plays notes on recorded instruments for Sampler.cs. Each line of input is a request. Its answer is a line: "lacks" and
// a key, or "mono" or "stereo", with the samples as floats behind it; those of the left ear come first.
import { readFileSync } from "node:fs";
import { createInterface } from "node:readline";
import { SoundBankLoader, SpessaSynthProcessor } from "spessasynth_core";

const sampleRate = 48000;
const longestBlock = 128;
const drumChannel = 9;

const file = readFileSync(process.argv[2]);
const bank = SoundBankLoader.fromArrayBuffer(file.buffer.slice(file.byteOffset, file.byteOffset + file.length));
const synth = new SpessaSynthProcessor(sampleRate, { effectsEnabled: false, eventsEnabled: false });
synth.soundBankManager.addSoundBank(bank, "main");
await synth.processorInitialized;

/** Events are [frame, key, velocity] in order of time; a velocity of 0 ends the note. */
function play(channel, frames, events) {
    const left = new Float32Array(frames);
    const right = new Float32Array(frames);
    let frame = 0;
    let sounds = false;
    for (const [at, key, velocity] of [...events, [frames, 0, 0]]) {
        const end = Math.min(at, frames);
        while (sounds && frame < end) {
            const count = Math.min(longestBlock, end - frame);
            synth.process(left, right, frame, count);
            frame += count;
            sounds = synth.voiceCount > 0;
        }
        frame = Math.max(frame, end);
        if (velocity > 0) {
            sounds = true;
            synth.noteOn(channel, key, velocity);
        } else {
            synth.noteOff(channel, key);
        }
    }
    const ears = [Buffer.from(left.buffer), Buffer.from(right.buffer)];
    return ears[0].equals(ears[1]) ? [ears[0]] : ears;
}

for await (const line of createInterface({ input: process.stdin })) {
    const { program, isDrum, frames, events } = JSON.parse(line);
    const channel = isDrum ? drumChannel : 0;
    synth.stopAllChannels(true);
    synth.reset();
    synth.programChange(channel, program);
    const preset = synth.midiChannels[channel].preset;
    const silent = events.find(([, key, velocity]) => velocity > 0 && !preset.getVoiceParameters(key, velocity).length);
    if (silent) {
        process.stdout.write(`lacks ${silent[1]}\n`);
        continue;
    }
    const ears = play(channel, frames, events);
    process.stdout.write(ears.length === 1 ? "mono\n" : "stereo\n");
    for (const ear of ears) {
        process.stdout.write(ear);
    }
}
