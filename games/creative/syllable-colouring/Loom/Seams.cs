namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Hold the pieces of a word together. Each clap opens one: so a child hears and sees that a word has as many pieces as claps.</summary>
sealed class Seams : SceneObject
{
    readonly SceneObject[] all;

    public Seams(Picture thing, int pieces, Place at = default) : base("Seams", at)
    {
        Add(all = [.. Enumerable.Range(0, pieces - 1).Select(i => new SceneObject("Seam", at: (Pictures.PlaceOf(i, pieces) + Pictures.Wide(pieces) / 2, 0), active: false)
        {
            new Prop(Pictures.Seam), new Prop(Pictures.SeamOf(thing, i, pieces)) { Alpha = SD2_SyllableBehaviour.Pale },
        })]);
    }

    public void Close()
    {
        foreach (SceneObject seam in all) seam.Active = true;
    }

    public void Open()
    {
        foreach (SceneObject seam in all) seam.Active = false;
    }

    /// <summary>This piece was clapped.</summary>
    public void OpenAfter(int piece)
    {
        if (piece < all.Length) all[piece].Active = false;
    }
}
