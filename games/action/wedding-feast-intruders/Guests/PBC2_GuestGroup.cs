namespace Kelmo.Games.Casamento2;

/// <summary>The seats of a round, and how many of them intruders have taken.</summary>
public sealed class PBC2_GuestGroup : Component
{
    public required List<PBC2_Guest> Guests;
    public required int IntruderCount;

    /// <summary>Everybody who may sit here: they are painted together with the seats.</summary>
    public required IReadOnlyList<PBC2_GuestSettings> Looks;
}
