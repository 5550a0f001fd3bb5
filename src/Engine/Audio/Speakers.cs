using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Plays the mix of a game on the computer's loudspeakers. They take it on a thread of their own, so a slow frame is
/// not heard. Without a sound card the game is silent and the mix moves with the frames.
/// </summary>
public sealed unsafe partial class Speakers : IDisposable
{
    private readonly Audio _audio;
    private readonly Fill _fill;
    private readonly float[] _block = new float[2 * Mixer.Block];
    private readonly AudioStream _stream;
    private int _used = 2 * Mixer.Block;

    public Speakers(World world)
    {
        (_audio, _fill) = (world.Audio, OnFill);
        if (!OpenDevice())
        {
            world.Log.Warning("There is no sound card; the game is silent.");
            return;
        }
        _stream = Raylib.LoadAudioStream(Samples.Rate, 8 * sizeof(float), 2);
        var callback = (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(_fill);
        Raylib.SetAudioStreamCallback(_stream, callback);
        _audio.HasSpeakers = true;
        Raylib.PlayAudioStream(_stream);
    }

    public void Dispose()
    {
        if (!_audio.HasSpeakers)
            return;
        Raylib.StopAudioStream(_stream);
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        _audio.HasSpeakers = false;
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Fill(float* stereo, uint frames);

    private void OnFill(float* stereo, uint frames)
    {
        var wanted = new Span<float>(stereo, (int)frames * 2);
        while (wanted.Length > 0)
        {
            if (_used == _block.Length)
            {
                _audio.Mixer.Mix(_block);
                _used = 0;
            }
            var count = Math.Min(wanted.Length, _block.Length - _used);
            _block.AsSpan(_used, count).CopyTo(wanted);
            wanted = wanted[count..];
            _used += count;
        }
    }

    private static bool OpenDevice()
    {
        SilenceDriver();
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        return Raylib.IsAudioDeviceReady();
    }

    /// <summary>On Linux the sound driver complains on the console when there is no sound card.</summary>
    private static void SilenceDriver()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetErrorHandler(&OnDriverError);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    private static void OnDriverError(byte* file, int line, byte* function, int error, byte* format)
    {
    }

    [LibraryImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static partial int SetErrorHandler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);
}
