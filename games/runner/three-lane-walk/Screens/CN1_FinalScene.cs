namespace Kelmo.Games.CuraDeNaama1;

/// <summary>What became of Naaman, page by page; after the last one comes the party.</summary>
public sealed class CN1_FinalScene() : StoryPages(Texts.Story("end"), StoryPictures.End(), atEnd: () => CN1_GameManager.instance.FinishGame());
