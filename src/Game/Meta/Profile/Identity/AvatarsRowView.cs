namespace Zorvel.Meta.Profile;

/// <summary>A row in the list of faces.</summary>
public sealed class AvatarsRowView : ListRow
{
    public required IReadOnlyList<AvatarViewButton> Items { get; init; }
}
