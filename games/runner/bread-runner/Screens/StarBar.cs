/*
 * Shows the share of people fed as a bar with three stars. Fill moves the bar and Light turns on
 * one star; neither calls the other, so the caller decides when a star is earned.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>How many are fed already, with a star at a half, at 0.7 and at 0.9.</summary>
public sealed class StarBar : SceneObject
{
    const float Width = 560, StarSize = 0.62f, Fills = 0.5f, Grows = 2;

    static readonly float[] places = [0.5f, 0.7f, 0.9f];

    readonly ProgressBar bar = new(width: Width, height: 44, colour: Apricot);
    readonly SceneObject[] stars;

    public StarBar(Place at) : base("Bar", at)
    {
        Add(bar);
        Add(new Prop(Ui.Centred(Pictures.Bread, 84), at: (-Width / 2, 0)));
        // The bar is centred on 0, so a share of 0.5 lies at x 0, 0.7 at 112 and 0.9 at 224.
        stars = [.. places.Select(place => new Prop(Ui.EmptyStar, at: ((place - 0.5f) * Width, 0), scale: StarSize, name: "Star"))];
        Add(stars);
    }

    public void Fill(float score)
    {
        // Starts from what the bar shows now: from 0.5 to 0.7 it stands at 0.6 when part is 0.5.
        float from = bar.Value;
        this.Animate(Fills, part => bar.Value = from + (score - from) * part);
    }

    /// <summary>It swells, lights up and settles again.</summary>
    public void Light(int number)
    {
        // Counts from 0 in the order of places; any number but 0, 1 or 2 throws.
        SceneObject star = stars[number];
        star.ScaleTo(new Vector2(StarSize * 2), Grows).Then(() =>
        {
            star.Get<Image>().Picture = Ui.Star;
            star.ScaleTo(new Vector2(StarSize), Grows);
        });
    }
}
