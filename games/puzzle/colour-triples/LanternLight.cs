namespace Kelmo.Games.SauloJesus2;

/// <summary>Beams of coloured light, from three panes that have lit up to the part of the wall that they show.</summary>
sealed class LanternLight() : SceneObject("Light")
{
    public void Shine(SignedColour colour, Vector2 from, Vector2 to)
    {
        Vector2 way = to - from;
        var beam = new Prop(Pictures.Beams[colour], at: ToOwn(from))
        {
            Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI, Scale = new Vector2(way.Length() / Pictures.BeamLength, 1), Alpha = 0,
        };
        var spot = new Prop(Pictures.Lights[colour], at: ToOwn(to), scale: 0.3f);
        Add([beam, spot]);
        spot.ScaleTo(0.9f, 0.4f, Ease.OutQuad);
        spot.FadeTo(0, 1.5f, Ease.InQuad).Then(spot.Destroy);
        beam.FadeTo(1, 0.2f).Then(() => beam.FadeTo(0, 1.2f, Ease.InQuad).Then(beam.Destroy));
    }
}
