/*
 * Compares its own X with the comer's in each frame; once they are within Shy, it slides off to
 * the right and destroys its object.
 */
namespace Kelmo.Games.OBomSamaritano2;

/// <summary>Sits in the sun until somebody comes near, and darts off.</summary>
sealed class Lizard(Func<float> comer) : Component
{
    const float Shy = 2.6f, Far = 7, Seconds = 0.9f;

    bool isGone;

    public static SceneObject At(float x, Func<float> comer) => new("Lizard", at: (x, Road.Ground - 1), order: 30)
    {
        new Lizard(comer), new SceneObject("Look", scale: 0.7f * GameScene.Pixel) { new AnimalView(Animals.Lizard) { FacesLeft = true } },
    };

    protected override void OnFrame()
    {
        if (isGone || MathF.Abs(comer() - Object.X) > Shy) return;
        // Without this, each frame until Destroy would start another slide.
        isGone = true;
        Object.SlideTo(Object.Position + new Vector2(Far, -0.6f), Seconds).Then(Object.Destroy);
    }
}
