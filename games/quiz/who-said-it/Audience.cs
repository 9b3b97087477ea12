namespace Kelmo.Games.QuemDisse;

/// <summary>
/// Whose faces can be tapped: four large ones at first, and after every few right answers two more. Whoever said the line
/// is always among them.
/// </summary>
public sealed class Audience : SceneObject
{
    const int AtFirst = 4, MoreAfter = 5, MostInRow = 4;
    const float Apart = 215, RowHeight = 208, Height = -132, Large = 1.25f;

    readonly SceneObject[] faces;

    public Audience(IEnumerable<SceneObject> faces) : base("Audience", at: (0, Height), Large) => Add(this.faces = [.. faces]);

    public Vector2 PlaceOf(int id) => faces[id].WorldPosition;

    /// <param name="rightAnswers">How well the child knows them already.</param>
    public void Gather(int speaker, int rightAnswers)
    {
        int count = Math.Min(AtFirst + 2 * (rightAnswers / MoreAfter), faces.Length);
        int[] others = [.. Enumerable.Range(0, faces.Length).Where(id => id != speaker)];
        others.Shuffle();
        int[] shown = [.. others.Take(count - 1).Append(speaker).Order()];
        int rows = (count - 1) / MostInRow + 1, inRow = count / rows;
        Scale = new Vector2(rows == 1 ? Large : 1);
        foreach (SceneObject face in faces) face.Active = false;
        for (int i = 0; i < count; i++)
        {
            SceneObject face = faces[shown[i]];
            face.Position = new Vector2((i % inRow - (inRow - 1) / 2f) * Apart, ((rows - 1) / 2f - i / inRow) * RowHeight);
            face.Active = true;
        }
    }
}
