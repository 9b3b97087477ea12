/*
 * Draws the morning with the face before it, either at rest (Build) or as the closing scene
 * (WithWords). There one clock drives two steps: the lids open first, then a clip widens over a
 * coloured copy of the picture that lies on a grey one. The face belongs to neither copy, so it
 * has its colours from the start.
 */
namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>His eyes open, and the first that he sees is the face of Jesus. From it the colours spread into the grey world.</summary>
static class LastPicture
{
    const float Opening = 1.6f, Spreading = 3, BlinkEvery = 3.6f, BlinkSeconds = 0.12f;

    public static void Build(Scene scene) => scene.Add(new Prop(Pictures.Morning), Face(up: -150, scale: 0.74f));

    public static void WithWords(Scene scene)
    {
        var circle = new Clip(Shape.Oval(0, 0, 1, 1));
        SceneObject colours = new("Colours") { circle, new Prop(Pictures.Morning) };
        float time = 0;
        SceneObject lids = new("Lids") { new Curtain(Mix(Night, Cocoa, 0.6f)) };
        var slit = new Clip(Pictures.AroundEye(0));
        lids.Add(slit);
        lids.Add(new EachFrame(() =>
        {
            time += Time.Delta;
            slit.Shape = Pictures.AroundEye(Ease.InOutQuad(MathF.Min(1, time / Opening)));
            // Stays 1 until the lids are open at 1.6 seconds, is 451 halfway at 3.1, and stops at
            // 901 from 4.6 on.
            float wide = 1 + 900 * Ease.InOutQuad(Math.Clamp((time - Opening) / Spreading, 0, 1));
            circle.Shape = Shape.Oval(0, -40, wide, wide);
        }));
        var grey = new Prop(Pictures.Morning);
        grey.Get<Image>().Shift = ColourShift.Grey;
        scene.Add(new SceneObject("Music") { new BackgroundMusic(Sounds.Music("victory")) }, grey, colours, Face(), lids, new Canvas { new PartyAfter(seconds: 12, words: Texts.Get("victory")) });
    }

    /// <param name="up">Where its middle is.</param>
    static Prop Face(float up = -40, float scale = 1)
    {
        var face = new Prop(Pictures.Face, at: (0, up), scale);
        float time = 0;
        // The eyes are shut for the last 0.12 of every 3.6 seconds, so the first blink comes at
        // 3.48, after the lids have opened.
        face.Add(new EachFrame(() => face.Get<Image>().Picture = (time += Time.Delta) % BlinkEvery > BlinkEvery - BlinkSeconds ? Pictures.Blinking : Pictures.Face));
        return face;
    }
}
