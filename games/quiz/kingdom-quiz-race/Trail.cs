namespace Kelmo.Games.MaiorDoReino2;

/// <summary>
/// The way to the star, with a stone for each question. The child's face goes from one to the next, and behind it is seen which
/// answers were right: so who can't read knows how far it still is.
/// </summary>
sealed class Trail : SceneObject
{
    const int Row = 9;

    const float Apart = 31, Above = 34, Seconds = 0.4f, FaceSize = 0.36f, SignSize = 0.5f;

    readonly SceneObject face;
    SceneObject stone = null!;

    public Trail(int questions, Picture face, Place at) : base("Trail", at)
    {
        Vector2[] stones = [.. Enumerable.Range(0, questions).Select(Stone)];
        Add(new Prop(Pictures.Way(stones), name: "Way"));
        Add(new Prop(Ui.Star, at: (stones[^1].X - 40, stones[^1].Y + 2), scale: 0.62f) { new Beckon() });
        Add(this.face = new Prop(face, at: (stones[0].X, stones[0].Y), scale: FaceSize));
    }

    public void Ask(int number)
    {
        Vector2 at = Stone(number - 1);
        Add(stone = new SceneObject($"Question {number}", at: (at.X, at.Y), scale: SignSize));
        face.ToFront();
        face.MoveTo(ToWorld(at), Seconds);
    }

    public void Mark(bool isRight) => stone.Add(new Image(isRight ? Ui.Right : Ui.Wrong));

    /// <summary>To the right along the lower row, and back above it.</summary>
    static Vector2 Stone(int index) => new((index < Row ? index : 2 * Row - 1 - index) * Apart, index < Row ? 0 : Above);
}
