/*
 * Runs one start of the program and turns each step of a script into taps, waits, pictures and
 * looks into the running objects. Run plays a whole script and returns an exit code; a caller that
 * has its lines one at a time calls Start and then Do. Steps play frames through PlayFrame, while
 * TakePicture draws one of its own. Each event goes to the output and into _newLines, where until
 * and never look for it. A restart or kill step ends this play and leaves its line and the elapsed
 * time for the next one.
 */
using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using Zorvel.Desktop;
using Zorvel.Desktop.Store;
using Zorvel.Framework.Scenes;
using Zorvel.Playtest.Sounds;
using Zorvel.Ui.PreLevel;

namespace Zorvel.Playtest;

/// <summary>Plays the program step by step, as a player's eyes and hand would, and writes what happens.</summary>
internal sealed class Player : IDisposable
{
    private const float DefaultPatience = 60;
    private const float ReadingTime = 2.2f;
    private const int QuietSeconds = 8;

    /// <summary>
    /// In order of preference: with both Claim and Close in reach, Claim is tapped.
    /// </summary>
    private static readonly string[] WaysOn = ["Skip", "Anywhere", "Claim", "No, thanks", "Close portal", "Close"];

    /// <summary>All plays share what they have painted and rendered.</summary>
    private static readonly string Cache = Path.Combine(AppContext.BaseDirectory, "Cache");

    private readonly Options _options;
    private readonly IReadOnlyList<Step> _steps;
    private readonly Action<string> _say;
    private readonly ZorvelProgram _program;
    private readonly PlayerHand _hand;
    private readonly LiveObjects _objects;
    /// <summary>
    /// Events that no until or never has used up yet. Log lines do not come here, so neither step
    /// can wait for them.
    /// </summary>
    private readonly List<string> _newLines = [];
    private bool _drawsNext;
    private bool _isOver;

    public Player(Options options, IReadOnlyList<Step> steps, Action<string> say)
    {
        (_options, _steps, _say) = (options, steps, say);
        var launch = new LaunchOptions
        {
            DataFolder = options.SaveFolder!, Width = options.Width, Height = options.Height, Language = options.Language, Build = options.Build,
        };
        // Adjust reads _options, so they must be assigned before this.
        _program = new ZorvelProgram(launch, Adjust);
        _hand = new PlayerHand(World, PlayFrame);
        _objects = new LiveObjects(World, _program.FindService);
        // The first lessons step counts wherever it stands, even before FromLine, because lessons
        // are arranged before the game starts. Without one, the player has them all behind him.
        PastLessons.Give(World, steps.FirstOrDefault(step => step.Word == "lessons")?.Arguments ?? []);
        World.Events.Written += Hear;
        World.Log.Written += line => Say($"{line.Channel.ToString().ToLowerInvariant()}: {line.Text}");
    }

    public World World => _program.World;

    /// <summary>Game seconds since the first start.</summary>
    public double Elapsed => _options.Elapsed + World.Clock.RealTime;

    public void Start() => _program.Start();

    public bool CanTap(string nameOrText) => _hand.CanTap(nameOrText);

    public void Dispose() => _program.Dispose();

    public int Run()
    {
        // TakePicture needs the window, so it is opened before the first step runs.
        if (_steps.Any(step => step.TakesPicture))
            _program.OpenWindow();
        if (_steps.FirstOrDefault(step => step.Line > _options.FromLine)?.Word != "scene")
            Start();
        foreach (var step in _steps.Where(step => step.Line > _options.FromLine))
        {
            try
            {
                // A mistake in the script or an unmet expectation ends the play with 1; other
                // exceptions pass through.
                Do(step);
            }
            catch (Exception error) when (error is ScriptException or OutOfReachException or ArgumentException or FormatException)
            {
                Console.Error.WriteLine($"{_options.Script}({step.Line}): {step.Word} {step.Text}: {error.Message}");
                return 1;
            }
            if (_isOver)
                break;
        }
        // After a restart step this is a second call, as Restart has already disposed of the
        // program.
        _program.Dispose();
        return 0;
    }

    /// <summary>
    /// Cases with a condition must stand before the plain case of the same word, or they would
    /// never be reached.
    /// </summary>
    public void Do(Step step)
    {
        switch (step.Word)
        {
            case "run": PlayOn(Number(step[0])); break;
            case "until": WaitFor(step[0], step.Arguments.Count > 1 ? Number(step[1]) : DefaultPatience); break;
            case "never": WaitInVain(step[0], Number(step[1])); break;
            // "tap 270 480" is a point; "tap Level 3" also has two arguments, but the first is no
            // number, so it is a name.
            case "tap" when step.Arguments.Count == 2 && IsNumber(step[0]): _hand.Tap(Number(step[0]), Number(step[1])); break;
            case "tap": _hand.Tap(step.Text); break;
            case "hold": _hand.Hold(string.Join(' ', step.Arguments.SkipLast(1)), Number(step.Arguments[^1])); break;
            // In "drag 100 200 to 300 400" the points begin at arguments 0 and 3, with "to" at 2.
            case "drag" when step.Arguments is [_, _, "to", _, _] && IsNumber(step[0]): _hand.Drag(PointAt(step, 0), PointAt(step, 3)); break;
            case "drag": Drag(step.Text, _hand.Drag); break;
            case "carry": Drag(step.Text, _hand.Carry); break;
            case "drop": _hand.Drop(); break;
            case "key": _hand.Key((int)Number(step[0])); break;
            case "type": _hand.Type(step.Text); break;
            case "size": Resize((int)Number(step[0]), (int)Number(step[1])); break;
            case "picture": TakePicture(step[0]); break;
            // Joins pictures by name from the picture folder, so they must have been taken before.
            case "strip": Album.SaveStrip(FileOf(step[0], "jpg"), step.Arguments.Skip(1).Select(name => FileOf(name, "png"))); break;
            case "film": Film(step[0], Number(step[1])); break;
            case "record": Record(step[0], Number(step[1])); break;
            case "show": Say(_objects.Show(step[0])); break;
            case "expect": Expect(step[0], string.Join(' ', step.Arguments.Skip(1))); break;
            case "set": _objects.Set(step[0], step[1]); break;
            case "call": Say(_objects.Call(step[0], [.. step.Arguments.Skip(1)])); break;
            case "clock": World.Clock.Shift(Duration(step[0])); break;
            case "popups": new MutedPopups(World).MuteAllBut(PopupsOf(step)); break;
            case "network": World.Network.IsOn = step[0] == "on"; break;
            case "store" when step[0] == "pays": _program.Store.PayPending(); break;
            case "store": _program.Store.Answer = Enum.Parse<StoreAnswer>(step[0], ignoreCase: true); break;
            case "assets": World.Assets.Remote = RemoteAssetsOf(Number(step[0])); break;
            case "scene": _program.Show(step[0]).Forget(); break;
            // The constructor has dealt with it; the case only keeps the word from being refused
            // as unknown.
            case "lessons": break;
            case "dismiss": Dismiss(); break;
            case "follow": Follow(step[0]); break;
            case "restart": Restart(step); break;
            case "kill": Kill(step); break;
            default: throw new ScriptException($"There is no step {step.Word}; tests/Playtest/Player.cs has them all.");
        }
    }

    /// <summary>
    /// Rounds to whole frames, so less than half a frame plays none.
    /// </summary>
    private void PlayOn(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / Clock.FrameLength); frames > 0; frames--)
            PlayFrame();
    }

    /// <summary>
    /// Lines gathered since the last until or never count too, so an event that came during a tap
    /// is still found.
    /// </summary>
    private void WaitFor(string text, float seconds)
    {
        for (var frames = (int)(seconds / Clock.FrameLength); ; frames--)
        {
            var index = _newLines.FindIndex(line => line.Contains(text));
            if (index >= 0)
            {
                // Later lines stay for the next until: of A, B and C, waiting for B leaves C.
                _newLines.RemoveRange(0, index + 1);
                return;
            }
            _newLines.Clear();
            // Checked after the search, so the last frame's events still count, and 0 seconds
            // looks only at what has already happened.
            if (frames <= 0)
                throw new ScriptException(string.Create(CultureInfo.InvariantCulture, $"it did not happen within {seconds} s."));
            PlayFrame();
        }
    }

    /// <summary>Plays on, and fails if something happens meanwhile.</summary>
    private void WaitInVain(string text, float seconds)
    {
        // What happened earlier must not count. Lines from the wait itself remain afterwards for a
        // later until.
        _newLines.Clear();
        PlayOn(seconds);
        if (_newLines.Find(line => line.Contains(text)) is { } line)
            throw new ScriptException($"it happened: {line}");
    }

    /// <summary>Reads a lesson, takes its picture, and taps where the hand points; without a hand, taps the narrator away.</summary>
    private void Follow(string picture)
    {
        PlayOn(ReadingTime);
        TakePicture(picture);
        _hand.Tap(_hand.CanTap("Fingertip") ? "Fingertip" : "Go on");
    }

    /// <summary>Takes or declines whatever pops up, until nothing has for a while or a lesson has begun.</summary>
    private void Dismiss()
    {
        for (var quiet = 0; quiet < QuietSeconds && !_hand.CanTap("Fingertip") && !_hand.CanTap("Go on"); quiet++)
        {
            PlayOn(1);
            if (WaysOn.FirstOrDefault(_hand.CanTap) is not { } button)
                continue;
            _hand.Tap(button);
            // The loop adds one, so counting starts again at 0 and a full eight quiet seconds must
            // follow each tap.
            quiet = -1;
        }
    }

    private void Expect(string path, string value)
    {
        // Show answers "path = value", and the whole text must match, so the value is written just
        // as Show prints it.
        var shown = _objects.Show(path);
        Say(shown);
        if (shown != $"{path} = {value}")
            throw new ScriptException(shown);
    }

    private void PlayFrame()
    {
        World.Frame(_drawsNext);
        if (_drawsNext)
            _program.Window!.Swap();
        _drawsNext = false;
    }

    private void Resize(int width, int height)
    {
        if (_program.Window is { } window)
            window.Resize(width, height);
        else
            World.Screen.Size = new Vector2(width, height);
    }

    /// <summary>
    /// Plays one drawn frame, so game time moves on. Flaws in its texts are reported but do not
    /// fail the step.
    /// </summary>
    private void TakePicture(string name)
    {
        World.Frame(draw: true);
        foreach (var flaw in new Proofreader(World).Flaws())
            Say($"{name}: {flaw}");
        var file = FileOf(name, "png");
        _program.Window!.SavePicture(file);
        _program.Window.Swap();
        Say($"picture {file}");
    }

    private void Film(string name, float seconds)
    {
        const int framesEach = 4;
        // Each shot covers three frames from PlayOn and one from TakePicture, and is shown for
        // four frames' time, so the film runs at the game's speed.
        Album.SaveFilm(FileOf(name, "webp"), Shots(), TimeSpan.FromSeconds(framesEach * Clock.FrameLength));

        // Every shot overwrites the same file. It must be read before the next is asked for, so
        // don't gather the shots in a list first.
        IEnumerable<string> Shots()
        {
            for (var time = 0f; time < seconds; time += framesEach * Clock.FrameLength)
            {
                PlayOn((framesEach - 1) * Clock.FrameLength);
                TakePicture(name);
                yield return FileOf(name, "png");
            }
        }
    }

    private string FileOf(string name, string kind) => Path.Combine(_options.PictureFolder, $"{name}.{kind}");

    private void Record(string name, float seconds)
    {
        var file = FileOf(name, "wav");
        Directory.CreateDirectory(_options.PictureFolder);
        Say($"record {file}\n{MixReport.Record(World.Audio, file, seconds, PlayFrame)}");
    }

    private Vector2 PointAt(Step step, int index) => _hand.OnScreen(Number(step[index]), Number(step[index + 1]));

    private static void Drag(string text, Action<string, string> drag)
    {
        // Exactly one " to " is allowed; a name that contains it makes three parts and is refused.
        if (text.Split(" to ") is not [var from, var to])
            throw new ScriptException("it is written: drag A to B, or carry A to B.");
        drag(from, to);
    }

    /// <summary>Those that may come by themselves from now on, also after a restart: all, none, or some by name.</summary>
    private static IEnumerable<PopupStep> PopupsOf(Step step) => step.Text switch
    {
        "all" => Enum.GetValues<PopupStep>(),
        "none" => [],
        _ => step.Arguments.Select(Enum.Parse<PopupStep>),
    };

    /// <summary>All but the first scene come from a server, slowly.</summary>
    private static RemoteAssets RemoteAssetsOf(float seconds) =>
        new() { Seconds = seconds, IsRemote = static address => address != SceneNames.LoadingScene };

    /// <summary>
    /// The program ends in good order before the handover is left; Run then stops at _isOver.
    /// </summary>
    private void Restart(Step step)
    {
        _program.Dispose();
        HandOver(step);
        _isOver = true;
    }

    /// <summary>
    /// Nothing runs after the kill, so the handover and the buffered output must go out first. The
    /// program is not disposed of, so it gets no chance to write anything as it ends.
    /// </summary>
    private void Kill(Step step)
    {
        HandOver(step);
        Console.Out.Flush();
        Process.GetCurrentProcess().Kill();
    }

    /// <summary>
    /// Needs a HandoverFile. Sitting has none and handles restart and kill itself.
    /// </summary>
    private void HandOver(Step step) => new Handover(step.Line, Elapsed).Leave(_options.HandoverFile!);

    private void Hear(EventLine line)
    {
        var text = line.ToString();
        _newLines.Add(text);
        Say(text);
    }

    private void Say(string text) => _say(text);

    /// <summary>
    /// Without a seed it is 1, so plays repeat alike. The start moves on by Elapsed: after 90
    /// seconds, the next program begins 90 seconds later.
    /// </summary>
    private WorldOptions Adjust(WorldOptions options) => options with
    {
        Scripted = true,
        Silent = _options.IsSilent,
        LoadFrames = _options.LoadFrames,
        CacheFolder = Cache,
        Seed = _options.Seed ?? 1,
        ScriptedStart = options.ScriptedStart + TimeSpan.FromSeconds(_options.Elapsed),
    };

    private static bool IsNumber(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out _);

    /// <summary>
    /// The invariant culture reads 0.5 alike on every machine; bad text throws a FormatException,
    /// which Run reports.
    /// </summary>
    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>Such as +3h, 20m, -1d or 5s.</summary>
    private static TimeSpan Duration(string text)
    {
        // The last character is the unit: "-1d" gives -1 and days, while "20" gives 2 and the unit
        // '0', which is refused.
        var count = double.Parse(text[..^1], CultureInfo.InvariantCulture);
        return text[^1] switch
        {
            's' => TimeSpan.FromSeconds(count),
            'm' => TimeSpan.FromMinutes(count),
            'h' => TimeSpan.FromHours(count),
            'd' => TimeSpan.FromDays(count),
            _ => throw new ScriptException($"{text} is no time such as +3h."),
        };
    }
}
