namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A cat sits beside the wool. Colours that don't suit a word drip on her.</summary>
sealed class WoolCat : SceneObject
{
    const float Falls = 0.55f;

    /// <summary>On her back and belly: her face stays clean.</summary>
    static readonly Vector2[] spots = [new(16, 50), new(30, 36), new(8, 32), new(32, 58)];

    readonly AudioClip drip = Sounds.Effect("drip"), boing = Sounds.Effect("boing");
    readonly SceneObject body = new("Body") { Animals.Cat.View(flip: true) };
    readonly SceneObject[] fur;
    int next;

    public WoolCat(Place at, float scale) : base("Cat", at, scale)
    {
        fur = [.. spots.Select(place => new SceneObject("Spot", place, scale: 0.72f) { new Image() })];
        body.Add(fur);
        Add(body);
    }

    public void Drip(Dye dye, Vector2 from)
    {
        drip.Play();
        SceneObject spot = fur[next++ % fur.Length], drop = new Prop(Pictures.Drop(dye.Colour), ToOwn(from), order: 5, name: "Drop");
        Add(drop);
        drop.SlideTo(spot.Position, Falls, Ease.InQuad).Then(() =>
        {
            drop.Destroy();
            spot.Get<Image>().Picture = Pictures.Blot(dye.Colour);
            boing.Play(0.5f);
            body.ShakeAngle(9, 0.6f);
        });
    }
}
