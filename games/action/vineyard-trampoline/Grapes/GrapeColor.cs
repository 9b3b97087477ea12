namespace Kelmo.Games.TrabalhadoresVinha1;

public enum GrapeColor { Blue, Pink, Green, Purple }

/// <summary>A picture for each colour.</summary>
public sealed class GrapeSpriteMap : SerializableMap<GrapeColor, Picture>
{
    public static GrapeSpriteMap Of(Func<SignedColour, Picture> draw)
    {
        var map = new GrapeSpriteMap();
        foreach (GrapeColor colour in Enum.GetValues<GrapeColor>()) map.Add(colour, draw(colour.Signed()));
        return map;
    }
}

static class GrapeColors
{
    /// <summary>With the sign that it has in every game.</summary>
    public static SignedColour Signed(this GrapeColor colour) => SignedColour.Of($"{colour}");
}
