namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>A window in the wall. Its shutters fly open when a flag is planted below, and somebody of Damascus waves.</summary>
sealed class Neighbour : SceneObject
{
    const float Ajar = 0.16f, Opens = 0.45f;

    readonly Person person;
    readonly SceneObject[] shutters = [.. new[] { 1, -1 }.Select(side => new SceneObject("Shutter", at: (-58 * side, 0)) { Scale = new(side, 1) })];

    public Neighbour(Figure who, Place at) : base("Neighbour", at, scale: Wall.Pixel, order: -2)
    {
        person = new Person(who, at: (0, -150), scale: 1.05f, also: [Gesture.Wave]) { IsFarOff = true };
        foreach (SceneObject shutter in shutters) shutter.Add(new Image(Pictures.Shutter));
        Add(new SceneObject("Inside") { new Clip(Pictures.Window), new Prop(Pictures.Room), person });
        Add(new Prop(Pictures.Frame));
        Add(shutters);
    }

    public void Open()
    {
        person.View.Do(Gesture.Wave);
        foreach (SceneObject shutter in shutters) shutter.ScaleTo(new Vector2(-Ajar * shutter.Scale.X, 1), Opens, Ease.OutBack);
    }
}
