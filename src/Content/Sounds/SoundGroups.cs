namespace Zorvel.Content.Sounds;

/// <summary>The game's mixer: who is heard through whom, and the names by which volumes and filter are set.</summary>
public static class SoundGroups
{
    public static IReadOnlyList<MixerGroupLayout> All { get; } =
    [
        new("Master"),
        new("Master/MainGroup", Lowpass: "MainGroupLowpass"),
        new("Master/MainGroup/UI", Volume: "UI"),
        new("Master/MainGroup/SFX", Volume: "SFX"),
        new("Master/MainGroup/Music", Volume: "Music"),
        new("Master/MainGroup/Skills", Volume: "Skills"),
        new("Master/MainGroup/Weapons", Volume: "Weapons"),
        new("Master/MainGroup/ThemeMusic", Volume: "ThemeMusic"),
        new("Master/Overlap", Volume: "Overlap"),
    ];
}
