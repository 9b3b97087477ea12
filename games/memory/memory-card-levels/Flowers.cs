/*
 * Keeps a ring of flowers that open one by one. Prepare lays out the pale ones and resets the
 * counter; each Open takes the next and sends a petal to it from every card given.
 */
namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>On the stone there is a pale flower for each pair of the level. Found, it gets its colour from the cards.</summary>
public sealed class Flowers() : SceneObject("Flowers")
{
    const float Middle = 52;

    static readonly Picture colour = Pen.Draw(Garden.DrawBlossom), pale = Ui.Silhouette(colour, Mix(Linen, Clay, 0.3f));

    int open;

    public void Prepare(int count)
    {
        open = 0;
        foreach (SceneObject old in Children.ToArray()) old.DestroyNow();
        // Up to 6 flowers keep the size 0.8; 9 get 0.6, so that the ring doesn't crowd.
        float size = MathF.Min(0.8f, 5.4f / count);
        for (int i = 0; i < count; i++)
            Add(new Prop(pale, at: Middle * new Vector2(MathF.Sin(i * MathF.Tau / count), MathF.Cos(i * MathF.Tau / count)), scale: size));
    }

    public void Open(params ReadOnlySpan<SceneObject> cards)
    {
        if (open == Children.Count) return;
        // Counted before the petals land, so a quick second call takes another flower.
        SceneObject flower = Children[open++];
        foreach (SceneObject card in cards)
        {
            var petal = new Prop(colour, order: 300);
            // Not added to this object, whose children are counted as flowers.
            Scene!.Add(petal);
            Vector2 from = card.WorldPosition;
            Vector2 Way(float t) => Vector2.Lerp(from, flower.WorldPosition, t) + new Vector2(0, 130 * MathF.Sin(t * MathF.PI));
            petal.Animate(0.8f, t => petal.WorldPosition = Way(t), Ease.InOutQuad).Then(() =>
            {
                petal.Destroy();
                if (!flower.Alive()) return;
                flower.Get<Image>().Picture = colour;
                flower.PunchScale(new Vector2(0.4f), 0.4f);
            });
        }
    }
}
