/*
 * Renders audio clips and saves each as a stereo 16-bit WAV file in the folder given first. Names
 * after the folder choose the clips; without them the addresses come from Assets. Run returns 2
 * without a folder and stops with 1 at the first clip that isn't found, keeping the files written
 * before it.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Gridhold.Workshop;

public sealed class SoundVerb : Verb
{
    public override string Name => "sound";

    public override string Usage => "OUT [NAME...]  writes sounds as WAV files, to listen to them";

    public override int Run(string[] args)
    {
        if (args.Length == 0) return 2;
        Directory.CreateDirectory(args[0]);
        foreach (string name in args.Length > 1 ? args[1..] : Assets.Addresses<AudioClip>())
        {
            if (Assets.Get<AudioClip>(name) is not { } clip) return 1;
            using FileStream file = File.Create(Path.Combine(args[0], name + ".wav"));
            Write(file, clip.Render());
            Console.WriteLine($"{name} {clip.Length:0.00} s");
        }
        return 0;
    }

    /// <summary>
    /// Expects both channels interleaved, so the length counts the samples of both: one second is
    /// 88200 samples and 176400 bytes.
    /// </summary>
    private static void Write(Stream file, short[] samples)
    {
        const int Rate = 44100, FrameSize = 4;
        Span<byte> head = stackalloc byte[44];
        "RIFF"u8.CopyTo(head);
        // This size leaves out the first 8 bytes of the file, hence 36 of the header's 44.
        BinaryPrimitives.WriteInt32LittleEndian(head[4..], 36 + (samples.Length * 2));
        "WAVEfmt "u8.CopyTo(head[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(head[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(head[22..], 2);
        BinaryPrimitives.WriteInt32LittleEndian(head[24..], Rate);
        BinaryPrimitives.WriteInt32LittleEndian(head[28..], Rate * FrameSize);
        BinaryPrimitives.WriteInt16LittleEndian(head[32..], FrameSize);
        BinaryPrimitives.WriteInt16LittleEndian(head[34..], 16);
        "data"u8.CopyTo(head[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[40..], samples.Length * 2);
        file.Write(head);
        file.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
