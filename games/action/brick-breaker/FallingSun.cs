namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>With each crate that has gone the sun falls in at one more place, until the whole hold is bright.</summary>
public sealed class FallingSun : Component
{
    const float Seconds = 0.7f, Strength = 0.6f;

    readonly Template beam = new(() => new SceneObject("Beam") { new Image(Pictures.Beam) });

    public void FallIn(SceneObject piece)
    {
        SceneObject light = beam.Copy(Object, at: new Vector2(piece.X, Hold.Rail));
        light.Alpha = 0;
        light.FadeTo(Strength, Seconds);
    }
}
