namespace Kelmo.Games.Casamento2;

/// <summary>Somebody who can sit at the table.</summary>
/// <param name="Sprites">One whole movement.</param>
public sealed record PBC2_GuestSettings(IReadOnlyList<Picture> Sprites, bool IsIntruder) : IPictureHolder
{
    IEnumerable<Picture> IPictureHolder.Pictures => Sprites;
}
