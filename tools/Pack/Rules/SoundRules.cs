/*
 * Compares the sound table with the enum members that name sounds, in both directions, and makes
 * sure that a clip has a file to play.
 */
using Zorvel.Config;
using Zorvel.Data;
using Zorvel.Framework.Ui;
using Zorvel.Modes.Story;

namespace Zorvel.Pack.Rules;

/// <summary>Whatever the game asks for has its row, and every row something that sounds.</summary>
internal static class SoundRules
{
    private const string Sounds = "sounds/sounds.csv";

    private static readonly Type[] Kinds =
        [typeof(MusicSoundType), typeof(SoundType), typeof(WeaponSoundType), typeof(BuffSoundType), typeof(UISoundType), typeof(StoryCue)];

    /// <summary>
    /// Must stand below Kinds, as static fields are set in textual order. None is dropped from all
    /// the enums, and a name found in two of them needs just one row.
    /// </summary>
    private static readonly HashSet<string> Names = [.. Kinds.SelectMany(Enum.GetNames).Where(name => name != nameof(SoundType.None))];

    public static void Check(Configs configs, Complaints complaints)
    {
        var sounds = configs.Get<ConfigAssets>().Sounds;
        complaints.OneEach(Sounds, "SOUND", sounds.Select(sound => sound.Type), Names);
        foreach (var (index, sound) in sounds.Index())
        {
            if (!Names.Contains(sound.Type))
                complaints.Cell(Sounds, index, "SOUND", $"{sound.Type} is no member of {string.Join(", ", Kinds.Select(kind => kind.Name))}");
            // Music is tried only when Sounds has no such clip, as Read gives null for it.
            if ((complaints.Content.Read($"Sounds/{sound.AudioClip}.txt") ?? complaints.Content.Read($"Music/{sound.AudioClip}.tune")) == null)
                complaints.Cell(Sounds, index, "CLIP", $"there is no Sounds/{sound.AudioClip}.txt and no Music/{sound.AudioClip}.tune");
        }
    }
}
