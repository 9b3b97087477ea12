namespace Kelmo.Games.OFilhoProdigo;

/// <summary>Whoever has passed it begins again here. Then the small house on it has a light in its window.</summary>
public sealed class Signpost(Image look) : Component
{
    bool isLit;

    /// <returns>False if it was lit already.</returns>
    public bool Light()
    {
        if (isLit) return false;
        isLit = true;
        look.Picture = Pictures.LitSignpost;
        look.Object.PunchScale(new Vector2(0.3f), 0.5f);
        return true;
    }

    /// <summary>It stands at the upper edge of a road three places wide, and counts on all of them.</summary>
    public static SceneObject At(Vector2 middle)
    {
        var look = new Image(Pictures.Signpost);
        return new SceneObject("Signpost", middle, tag: "Respawn")
        {
            new BoxCollider(new Vector2(0.5f, 3)) { IsSolid = false }, new Signpost(look),
            new SceneObject("Look", at: (0, 1.2f), scale: Field.Pixel, order: Field.OrderAt(middle.Y + 1.3f)) { new SceneObject("Stone") { look } },
        };
    }
}
