namespace Kelmo.Games.GraoMostarda1;

/// <summary>Nuva's hands leave golden prints on her way from branch to branch. They come down to Grumo, who then goes the same way.</summary>
sealed class Tracks : Component
{
    const float AtHands = 0.5f;
    const int Prints = 4;

    static readonly Template print = new(() => new SceneObject("Track", scale: Tree.Pixel * 1.2f) { new Passing(), new Prop(Pictures.Track) { new PopIn() } });

    float last;

    protected override void OnCreated() => last = Object.X;

    protected override void OnFrame()
    {
        if (Object.X == last) return;
        for (int i = 0; i < Prints; i++)
        {
            SceneObject it = print.Copy(at: new Vector2(float.Lerp(last, Object.X, (i + 0.5f) / Prints), Object.Y + AtHands + 0.12f * (i % 2)));
            it.Later(GM1_GrumoBehavior.Behind + 0.1f, it.Destroy);
        }
        last = Object.X;
    }
}
